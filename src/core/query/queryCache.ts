import { InMemoryCache, type NormalizedCacheObject } from '@apollo/client';
import { hasLocalId } from './cachedResource';

type FieldArguments = Record<string, unknown> | null;

/** Other by-id paths answer something about the resource, not the resource. */
const asksForResource = (args: FieldArguments) =>
  args?.id !== undefined && !args.keptKeys && String(args.path).endsWith('/{args.id}');

/**
 * The feed is asked each day for what came out since another date. Without a network the answer to
 * yesterday's question must do, and no answer stays behind for every day.
 */
const withoutDate = (qs: unknown) =>
  typeof qs === 'string' ? qs.replace(/&?\bpubDate_gt=[^&]*/, '') : qs;

/**
 * Keeps every answer under its definition and variables, and every resource in it as a record that
 * all answers share. A resource asked for by its id is found there, whatever fetched it.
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
              read(existing, { args, canRead, toReference }) {
                if (existing !== undefined || !asksForResource(args)) return existing;
                const record = toReference(`CachedResource:${args?.type}/${args?.id}`);
                return canRead(record) ? record : undefined;
              },
            },
          },
        },
        CachedResource: {
          // Without an id of its own a resource stays inside the answer that holds it, and goes
          // with it.
          keyFields: ({ id }) => (hasLocalId(id) ? false : `CachedResource:${id}`),
        },
      },
    });
  }

  override restore(records: NormalizedCacheObject): this {
    super.restore(records);
    // What is restored is no change: it is stored already.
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
