const copies = new WeakMap<object, object>();

/**
 * The copy of a cached value that leaves the cache, made once for each version of the value: the
 * FHIR wrappers write into what they wrap, and an unchanged record stays the same object.
 */
export function handOut<Value>(cached: Value): Value {
  if (typeof cached !== 'object' || cached === null) return cached;
  let copy = copies.get(cached);
  if (!copy) {
    copy = copyJson(cached);
    copies.set(cached, copy);
  }
  return copy as Value;
}

/** Several times as fast as `structuredClone`, which must also expect what JSON cannot hold. */
export function copyJson<Value>(value: Value): Value {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(copyJson) as Value;
  const copy: Record<string, unknown> = {};
  for (const [key, member] of Object.entries(value)) copy[key] = copyJson(member);
  return copy as Value;
}
