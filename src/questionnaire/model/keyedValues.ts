import { isCollection, isMap, type Map as PersistentMap } from 'immutable';

// Answers are stored in plain objects or in Immutable.js maps. These functions accept both.

export type KeyedValues<Value> = Readonly<Record<string, Value>> | PersistentMap<string, Value>;

type Maybe<T> = T | null | undefined;

export function flexibleForEach<Value>(
  collection: Maybe<KeyedValues<Value>>,
  visit: (value: Value, key: string) => void,
): void {
  if (!collection) return;
  const entries = isMap(collection) ? collection.entries() : Object.entries(collection);
  for (const [key, value] of entries as Iterable<[string, Value]>) visit(value, key);
}

export function flexibleFilter<Value>(
  collection: Maybe<KeyedValues<Value>>,
  keep: (value: Value, key: string) => boolean,
): KeyedValues<Value> | undefined {
  if (!collection) return undefined;
  if (isMap(collection)) return (collection as PersistentMap<string, Value>).filter(keep);
  return Object.fromEntries(Object.entries(collection).filter(([key, value]) => keep(value, key)));
}

/** Converts an Immutable.js collection to plain objects and arrays. */
export function toJS(value: unknown): unknown {
  return isCollection(value) ? value.toJS() : value;
}
