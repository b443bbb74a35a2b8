import type { ApolloClient, NormalizedCacheObject, Reference } from '@apollo/client';
import type { RawBundle, RawResource } from '@/fhir';
import { appLogger } from '@/vocabulary';
import { toCachedResource } from './cachedResource';
import { type BundleRecord, cacheId, readRecord, writeRecord } from './cacheRecords';
import { copyFromCache, copyJson, copyOnce } from './copyFromCache';
import { cachePersistor, keepChanges } from './queryClient';

/**
 * The cache operations of the extended client. A reference is the resource type, "/" and the id.
 * Reads return copies, so a change must be written back. Writes are persisted.
 */
type CacheOperations = {
  readResource: <Found = RawResource>(reference: string) => Found | undefined;
  writeResource: (resource: RawResource) => void;
  readAllResources: <Found = RawResource>(type: string) => Found[];
  /** The cache stores only a bundle's id, type, links and entries. */
  readBundleFragment: (id: string) => RawBundle | null;
  /** The first bundle is the device's offline bundle. */
  readBundleFragments: () => RawBundle[];
  writeBundleFragment: (bundle: RawBundle) => void;
  /** Caches the resource and adds it to the bundle, or replaces its entry there. */
  addBundleEntry: (bundleId: string, resource: RawResource) => void;
  /** Evicts the bundle and the resources of its entries, even those that a query also returned. */
  evictBundleFragment: (id: string, persist?: boolean) => Promise<void>;
  readJson: <Value>(key: string) => Value | undefined;
  writeJson: (key: string, value: unknown) => void;
};

export type ResourceClient = ApolloClient & CacheOperations;

// The cache stores a copy, because the caller may keep mutating the resource.
const toOwnRecord = (resource: RawResource) => toCachedResource(copyJson(resource));

function toBundle({ id, type, link, entry }: BundleRecord): RawBundle {
  return {
    id,
    resourceType: 'Bundle',
    ...(type && { type }),
    ...(link && { link: copyFromCache(link) }),
    entry: entry.map(({ resource }) => ({ resource: copyFromCache(resource) as RawResource })),
  };
}

const isExtended = (client: ApolloClient): client is ResourceClient => 'readResource' in client;

/** Adds the cache operations to the given client, mutating it. */
export function extendQueryClient(client: ApolloClient): ResourceClient {
  if (isExtended(client)) return client;
  const { cache } = client;
  const records = () => cache.extract() as NormalizedCacheObject;

  const idsOf = (typename: string, idStart = '') =>
    Object.keys(records())
      .filter((id) => id.startsWith(`${typename}:${idStart}`))
      .map((id) => id.slice(typename.length + 1));

  function change(ids: string[], update: () => void) {
    cache.batch({ update });
    const after = records();
    keepChanges(Object.fromEntries(ids.map((id) => [id, after[id] ?? null])));
  }

  const operations: CacheOperations = {
    readResource: <Found>(reference: string) => {
      const record = readRecord(cache, 'CachedResource', reference);
      return record ? (copyFromCache(record.resource) as Found) : undefined;
    },

    writeResource: (resource) => {
      const record = toOwnRecord(resource);
      change([cacheId(record)], () => writeRecord(cache, record));
    },

    readAllResources: <Found>(type: string) =>
      idsOf('CachedResource', `${type}/`).flatMap(
        (reference) => operations.readResource<Found>(reference) ?? [],
      ),

    readBundleFragment: (id) => {
      const record = readRecord(cache, 'Bundle', id);
      return record && copyOnce(record, toBundle);
    },

    readBundleFragments: () =>
      idsOf('Bundle').flatMap((id) => operations.readBundleFragment(id) ?? []),

    writeBundleFragment: ({ id, type = null, link = null, entry = [] }) => {
      const record: BundleRecord = {
        __typename: 'Bundle',
        id: String(id),
        resourceType: 'Bundle',
        type,
        link: copyJson(link),
        entry: entry.flatMap(({ resource }) => (resource ? toOwnRecord(resource) : [])),
      };
      change([record, ...record.entry].map(cacheId), () => writeRecord(cache, record));
    },

    addBundleEntry: (bundleId, resource) => {
      const record = toOwnRecord(resource);
      const __ref = cacheId(record);
      const bundle = cacheId({ __typename: 'Bundle', id: bundleId });
      change([__ref, bundle], () => {
        writeRecord(cache, record);
        const isAdded = cache.modify({
          id: bundle,
          fields: {
            entry: (entries: readonly Reference[]) => [
              ...entries.filter((entry) => entry.__ref !== __ref),
              { __ref },
            ],
          },
        });
        // Even without the bundle, the resource itself has been cached.
        if (!isAdded) appLogger.error(`No bundle ${bundleId} in the query cache to add to`);
      });
    },

    evictBundleFragment: async (id, shouldPersist = true) => {
      const bundle = readRecord(cache, 'Bundle', id);
      if (!bundle) return;
      const ids = [...bundle.entry, bundle].map(cacheId);
      change(ids, () => {
        for (const evicted of ids) cache.evict({ id: evicted });
      });
      if (shouldPersist) await cachePersistor.persist();
    },

    readJson: <Value>(key: string) => {
      const record = readRecord(cache, 'InternalJsonFragment', key);
      return record ? (copyFromCache(record.data) as Value) : undefined;
    },

    writeJson: (key, value) => {
      const record = {
        __typename: 'InternalJsonFragment' as const,
        id: key,
        data: copyJson(value),
      };
      change([cacheId(record)], () => writeRecord(cache, record));
    },
  };
  return Object.assign(client, operations);
}
