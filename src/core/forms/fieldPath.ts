/**
 * The path of a field: keys joined by dots. A path that begins with a dot is relative to the
 * enclosing form or fieldset. Keys may hold any string: `escapeKey` escapes their dots.
 */
export type FieldPath = string;

export function escapeKey(key: string): string {
  return key.replaceAll('~', '~0').replaceAll('.', '~1');
}

const unescapeKey = (key: string) => key.replaceAll('~1', '.').replaceAll('~0', '~');

export function joinPath(path: FieldPath, ...keys: string[]): FieldPath {
  return [path, ...keys.map(escapeKey)].join('.');
}

/** An absolute path stays as it is. */
export function resolvePath(base: FieldPath, path: FieldPath): FieldPath {
  if (path === '' || path === '.') return base;
  return path.startsWith('.') ? base + path : path;
}

/** The keys from the form `model` down to `path`, or null for a path outside the form. */
export function keysBelow(model: FieldPath, path: FieldPath): string[] | null {
  if (path === model) return [];
  if (!path.startsWith(`${model}.`)) return null;
  return path
    .slice(model.length + 1)
    .split('.')
    .map(unescapeKey);
}

const prototypeKeys: readonly string[] = ['__proto__', 'constructor', 'prototype'];

/** Whether one of the keys, such as "__proto__", could change an object's prototype. */
export function isRefused(keys: readonly string[]): boolean {
  return keys.some((key) => prototypeKeys.includes(key));
}
