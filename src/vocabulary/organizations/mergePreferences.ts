import { isJsonObject } from '../isJsonObject';

// With these keys, a record from the server could change the prototype of all objects.
const sharedKeys = ['__proto__', 'constructor', 'prototype'];

function merge(earlier: unknown, later: unknown): unknown {
  if (later === undefined) return earlier;
  if (Array.isArray(later)) {
    const base: unknown[] = Array.isArray(earlier) ? earlier : [];
    return [...later.map((entry, at) => merge(base[at], entry)), ...base.slice(later.length)];
  }
  if (!isJsonObject(later)) return later;

  const merged = isJsonObject(earlier) ? earlier : {};
  for (const [key, value] of Object.entries(later)) {
    if (value === undefined || sharedKeys.includes(key)) continue;
    merged[key] = merge(Object.hasOwn(merged, key) ? merged[key] : undefined, value);
  }
  return merged;
}

/** A deep merge into a new record. Unlike `safeMerge`, it merges arrays by position. */
export function mergePreferences<T extends object>(defaults: T, own: T | null | undefined): T {
  return merge(merge({}, defaults), own ?? undefined) as T;
}
