/** Compares strings by UTF-16 code units, independent of the locale. Undefined comes last. */
export function ascending<T extends string | number>(a: T | undefined, b: T | undefined): number {
  if (a === b) return 0;
  if (a === undefined || b === undefined) return a === undefined ? 1 : -1;
  return a < b ? -1 : 1;
}
