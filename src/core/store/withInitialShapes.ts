import { isJsonObject } from '@/vocabulary';

/**
 * Stored fields may hold anything, since an imported file can replace them. Where the slice starts
 * with a list or an object, a stored value of another kind gives way to that initial value.
 */
export function withInitialShapes<Fields extends object>(stored: Fields, initial?: object): Fields {
  const initialFields: Record<string, unknown> = { ...initial };
  const unusable = Object.entries(stored)
    .filter(([name, value]) => !hasShapeOf(initialFields[name], value))
    .map(([name]) => [name, initialFields[name]]);
  return { ...stored, ...Object.fromEntries(unusable) };
}

function hasShapeOf(initial: unknown, value: unknown): boolean {
  if (Array.isArray(initial)) return Array.isArray(value);
  return !isJsonObject(initial) || isJsonObject(value);
}
