/** A number equals a string with the same number, and null equals undefined. */
export function looselyEqual(a: unknown, b: unknown): boolean {
  // biome-ignore lint/suspicious/noDoubleEquals: rules rely on this comparison
  return a == b;
}
