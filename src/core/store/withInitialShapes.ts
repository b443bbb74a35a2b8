import { isJsonObject } from '@/vocabulary';

/**
 * Checks stored fields, which an imported file may have filled with anything. If the initial value
 * of a field is an array or an object, a stored value of another type is replaced with the initial
 * value.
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
