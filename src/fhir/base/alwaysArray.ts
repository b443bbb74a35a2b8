/**
 * Wraps a single value in an array, and returns an array itself, not a copy.
 */
export function alwaysArray<T>(value: T | readonly T[]): readonly T[] {
  return Array.isArray(value) ? value : [value as T];
}
