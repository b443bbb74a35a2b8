import { get, isCollection, isMap, OrderedMap, set } from 'immutable';

// Answers live in immutable maps as well as in plain objects and arrays; these functions take both.

type Holder = Record<string, unknown>;

function isHolder(value: unknown): value is Holder {
  return typeof value === 'object' && value !== null;
}

export function toPlain(value: unknown): unknown {
  return isCollection(value) ? value.toJS() : value;
}

export function readIn(value: unknown, keys: readonly string[]): unknown {
  return keys.reduce<unknown>(
    (holder, key) => (isHolder(holder) ? get(holder, key, undefined) : undefined),
    value,
  );
}

/**
 * Returns a copy of `holder` with `value` at the path `keys`. A missing object on that path is
 * created: as an ordered map within an immutable collection, otherwise as a plain object.
 */
export function writeIn(holder: unknown, keys: readonly string[], value: unknown): unknown {
  const [key, ...rest] = keys;
  if (key === undefined) return value;
  const current = isHolder(holder) ? holder : {};
  const child = get(current, key, undefined);
  const empty = isCollection(current) ? OrderedMap<string, unknown>() : {};
  return set(current, key, writeIn(rest.length && !isHolder(child) ? empty : child, rest, value));
}

function entriesOf(value: unknown): [string, unknown][] {
  if (isMap(value)) return [...value.entries()] as [string, unknown][];
  return isHolder(value) && !isCollection(value) ? Object.entries(value) : [];
}

/** The keys down to the first value that passes the test. Class instances are not searched. */
export function findIn(value: unknown, test: (value: unknown) => boolean): string[] | undefined {
  if (test(value)) return [];
  if (!isHolder(value) || !(isMap(value) || Array.isArray(value) || isPlainObject(value))) {
    return undefined;
  }
  for (const [key, child] of entriesOf(value)) {
    const keys = findIn(child, test);
    if (keys) return [String(key), ...keys];
  }
  return undefined;
}

const isPlainObject = (value: object) => Object.getPrototypeOf(value) === Object.prototype;

export function mergeInto(holder: unknown, values: unknown): unknown {
  return entriesOf(values).reduce((merged, [key, value]) => writeIn(merged, [key], value), holder);
}

export function keepEntries(
  holder: unknown,
  keep: (value: unknown, key: string) => boolean,
): unknown {
  if (isMap(holder)) return holder.filter((value, key) => keep(value, String(key)));
  if (Array.isArray(holder)) return holder.filter((value, index) => keep(value, String(index)));
  return isHolder(holder)
    ? Object.fromEntries(Object.entries(holder).filter(([key, value]) => keep(value, key)))
    : holder;
}
