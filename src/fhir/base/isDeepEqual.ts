/** Compares two JSON values. A property that is undefined equals a missing one. */
export function isDeepEqual(a: unknown, b: unknown): boolean {
  if (a === b) return true;
  if (typeof a !== 'object' || typeof b !== 'object' || !a || !b) return false;
  if (Array.isArray(a) !== Array.isArray(b)) return false;

  const right = new Map(fields(b));
  return (
    fields(a).length === right.size &&
    fields(a).every(([key, value]) => right.has(key) && isDeepEqual(value, right.get(key)))
  );
}

const fields = (record: object) =>
  Object.entries(record).filter(([, value]) => value !== undefined);
