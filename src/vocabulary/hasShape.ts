import { isJsonObject } from './isJsonObject';

/**
 * The fields that the app reads from a JSON value, and their types. A scalar is any value except an
 * array or object.
 */
export type Shape =
  'string' | 'scalar' | readonly [item: Shape] | { readonly [field: string]: Shape };

/** Whether all fields that are present have the expected type. Missing and null fields pass. */
export function hasShape(value: unknown, shape: Shape): boolean {
  if (value === undefined || value === null) return true;
  if (shape === 'string') return typeof value === 'string';
  if (shape === 'scalar') return typeof value !== 'object';
  if (Array.isArray(shape)) {
    return Array.isArray(value) && value.every((item) => item !== null && hasShape(item, shape[0]));
  }
  return (
    isJsonObject(value) &&
    Object.entries(shape).every(([field, fieldShape]) => hasShape(value[field], fieldShape))
  );
}
