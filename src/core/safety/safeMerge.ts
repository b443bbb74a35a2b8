type Fields = Record<string, unknown>;

// With these keys, untrusted JSON could change the prototype that all objects share.
const sharedKeys = ['__proto__', 'constructor', 'prototype'];

function isPlainObject(value: unknown): value is Fields {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
}

/**
 * Returns a new object in which later sources override earlier ones. Plain objects are merged key
 * by key, arrays and other values are replaced.
 */
export function safeMerge<Base extends object>(
  base: Base,
  ...overlays: readonly (object | null | undefined)[]
): Base {
  const merged: Fields = {};
  for (const source of [base, ...overlays]) {
    for (const [key, value] of Object.entries(source ?? {})) {
      if (value === undefined || sharedKeys.includes(key)) continue;
      const earlier = merged[key];
      merged[key] = isPlainObject(value)
        ? safeMerge(isPlainObject(earlier) ? earlier : {}, value)
        : value;
    }
  }
  return merged as Base;
}
