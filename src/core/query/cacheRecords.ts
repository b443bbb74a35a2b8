/*
 * Reads and writes single records of the Apollo cache without a query. The type name selects the
 * fragment and, joined to the id, forms the cache key, so a read finds a record only under the
 * type and id it was written with.
 */
import type { ApolloCache } from '@apollo/client';
import { type CachedResource, cachedResourceFields } from './cachedResource';
import { field, fields, fragmentDocument } from './documentNodes';

export type BundleRecord = {
  __typename: 'Bundle';
  id: string;
  resourceType: 'Bundle';
  type: string | null;
  link: { relation?: string; url?: string }[] | null;
  entry: CachedResource[];
};

type JsonRecord = { __typename: 'InternalJsonFragment'; id: string; data: unknown };

/** The records that the app writes directly, outside any query. */
type CacheRecord = CachedResource | BundleRecord | JsonRecord;

/**
 * Apollo reads and writes only the fields a fragment selects, so a field added to a record type
 * must be added here too.
 */
const fragments = {
  CachedResource: fragmentDocument('CachedResource', cachedResourceFields),
  Bundle: fragmentDocument('Bundle', [
    ...fields('id', 'resourceType', 'type', 'link'),
    field('entry', cachedResourceFields),
  ]),
  InternalJsonFragment: fragmentDocument('InternalJsonFragment', fields('id', 'data')),
};

/**
 * For example, the resource "Patient/7" gets the key "CachedResource:Patient/7". The persistor
 * recognises records by this prefix when it leaves out endpoints.
 */
export const cacheId = ({ __typename, id }: Pick<CacheRecord, '__typename' | 'id'>) =>
  `${__typename}:${id}`;

export function readRecord<Type extends CacheRecord['__typename']>(
  cache: ApolloCache,
  type: Type,
  id: string,
): Extract<CacheRecord, { __typename: Type }> | null {
  return cache.readFragment({ id: cacheId({ __typename: type, id }), fragment: fragments[type] });
}

export function writeRecord(cache: ApolloCache, record: CacheRecord): void {
  cache.writeFragment({
    id: cacheId(record),
    fragment: fragments[record.__typename],
    data: record,
  });
}
