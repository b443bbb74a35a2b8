import { isJsonObject } from './isJsonObject';

/** Which parts of a JSON value the app reads, and as what. A scalar is anything but a list or object. */
export type Shape =
  'string' | 'scalar' | readonly [item: Shape] | { readonly [field: string]: Shape };

/** Whether all that is there can be read. Absent fields, null included, pass. */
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
