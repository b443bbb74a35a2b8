import { InMemoryCache, type NormalizedCacheObject } from '@apollo/client';
import { hasLocalId } from './cachedResource';
import { readResources, storeResources } from './responseRecords';

type FieldArguments = Record<string, unknown> | null;

/** Whether a query asks for one resource by its id. The path of such a query ends with the id. */
const asksForResource = (args: FieldArguments) =>
  args?.id !== undefined && !args.keptKeys && String(args.path).endsWith('/{args.id}');

/**
 * Drops the feed's date filter, which changes daily, from the cache key. Yesterday's response then
 * still shows offline, and the cache does not gain an entry every day.
 */
const withoutDate = (qs: unknown) =>
  typeof qs === 'string' ? qs.replace(/&?\bpubDate_gt=[^&]*/, '') : qs;

/**
 * Caches each response by definition and variables, and each resource in it as a shared record.
 * A query by id is served from that record, whichever query fetched it.
 */
export class QueryCache extends InMemoryCache {
  onChange?: () => void;

  constructor() {
    super({
      possibleTypes: { Answer: ['CachedResource', 'ResourceSearch'] },
      typePolicies: {
        Query: {
          fields: {
            response: {
              keyArgs: (args) => JSON.stringify({ ...args, qs: withoutDate(args?.qs) }),
              merge: (_existing, incoming, options) => storeResources(incoming, options),
              read(existing, options) {
                const { args, toReference } = options;
                const isOnlyInRecord = existing === undefined && asksForResource(args);
                return readResources(
                  isOnlyInRecord
                    ? toReference(`CachedResource:${args?.type}/${args?.id}`)
                    : existing,
                  options,
                );
              },
            },
          },
        },
        CachedResource: {
          keyFields: ({ id }) => (hasLocalId(id) ? false : `CachedResource:${id}`),
        },
      },
    });
  }

  override restore(records: NormalizedCacheObject): this {
    super.restore(records);
    // Skips `onChange`: restored records need not be persisted again.
    super.broadcastWatches();
    return this;
  }

  protected override broadcastWatches(
    ...options: Parameters<InMemoryCache['broadcastWatches']>
  ): void {
    super.broadcastWatches(...options);
    this.onChange?.();
  }
}
