type Fields = Record<string, unknown>;

// Through these a record from outside would reach what all objects share.
const sharedKeys = ['__proto__', 'constructor', 'prototype'];

function isPlainObject(value: unknown): value is Fields {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
}

/**
 * A new record with the sources laid over one another: records merge field by field, every other
 * value of a later source replaces the earlier one.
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
