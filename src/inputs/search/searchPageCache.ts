/*
 * Keeps the pages of searches in memory, in an outer map by search and an inner map by page.
 * `setCache` stamps each page with the time, and the reading methods skip pages that are too old.
 * Pages are joined in the order in which they were first stored, not by page number, so callers
 * should load them in sequence.
 */
import { type QueryParameters, stringifyQuery } from '@/core/query';

type Identified = { id?: string };
type ReverseIncludes = Record<string, Identified[]>;

export type SearchResponse<Found extends Identified = Identified> = {
  results?: Found[];
  includes?: Record<string, unknown>;
  reverseIncludes?: ReverseIncludes;
  total?: number;
};

export type PageQuery = QueryParameters & { page: number; pageSize: number };

type CacheItem = { response: SearchResponse; timestamp: number };

/** Joins two arrays of resources. Of several with the same id only the first is kept. */
function unionById(one: Identified[] = [], other: Identified[] = []): Identified[] {
  return [...one, ...other].filter(
    ({ id }, index, all) => all.findIndex((known) => known.id === id) === index,
  );
}

/** The pages of searches, by query. Expired pages are ignored, not removed. */
export class SearchPageCache {
  readonly cacheExpMs: number;
  readonly #pagesByBase = new Map<string, Map<string, CacheItem>>();

  constructor(cacheExpMs = 60_000) {
    this.cacheExpMs = cacheExpMs;
  }

  /**
   * Pages 0 and 1 of the search for "a" give the same string, and so share one inner map.
   */
  static getBaseQuery({ page: _page, pageSize: _pageSize, ...base }: PageQuery): string {
    return stringifyQuery(base);
  }

  /**
   * The size is part of the key, so page 0 of size 10 and page 0 of size 20 are separate entries.
   */
  static getPageQuery({ page, pageSize }: PageQuery): string {
    return stringifyQuery({ page, pageSize });
  }

  static combineReverseIncludes(
    one?: ReverseIncludes,
    other?: ReverseIncludes,
  ): ReverseIncludes | undefined {
    // If one side is missing, the other is returned itself, not a copy.
    if (!one || !other) return one ?? other;
    // A key found on one side only is kept, since `unionById` takes a missing array as empty.
    const keys = Object.keys({ ...one, ...other });
    return Object.fromEntries(keys.map((key) => [key, unionById(one[key], other[key])]));
  }

  /**
   * For `includes` and `total` the later response wins. Starting from a new object leaves the
   * stored responses unchanged.
   */
  static combineSearchResponses(responses: readonly SearchResponse[]): SearchResponse {
    return responses.reduce<SearchResponse>(
      (combined, { results, includes, reverseIncludes, total }) => ({
        results: unionById(combined.results, results),
        includes: { ...combined.includes, ...includes },
        reverseIncludes: SearchPageCache.combineReverseIncludes(
          combined.reverseIncludes,
          reverseIncludes,
        ),
        total,
      }),
      {},
    );
  }

  isValidCache(item: CacheItem | undefined): item is CacheItem {
    return item !== undefined && Date.now() - item.timestamp < this.cacheExpMs;
  }

  getSinglePageCache(query: PageQuery): SearchResponse | undefined {
    const item = this.#pagesOf(query).get(SearchPageCache.getPageQuery(query));
    return this.isValidCache(item) ? item.response : undefined;
  }

  /** Combines all pages of the query's search that have not expired into one response. */
  getAllPageCache(query: PageQuery): SearchResponse | undefined {
    const items = [...this.#pagesOf(query).values()].filter((item) => this.isValidCache(item));
    if (items.length === 0) return undefined;
    return SearchPageCache.combineSearchResponses(items.map(({ response }) => response));
  }

  /**
   * Storing a page again renews its response and time but keeps its place in the order.
   */
  setCache(query: PageQuery, response: SearchResponse): void {
    const pages = this.#pagesOf(query).set(SearchPageCache.getPageQuery(query), {
      response,
      timestamp: Date.now(),
    });
    // Needed for the first page of a search, whose inner map is new and not yet in the outer one.
    this.#pagesByBase.set(SearchPageCache.getBaseQuery(query), pages);
  }

  /**
   * The empty map for an unknown search is not stored, so reading adds nothing to the cache.
   */
  #pagesOf(query: PageQuery): Map<string, CacheItem> {
    return this.#pagesByBase.get(SearchPageCache.getBaseQuery(query)) ?? new Map();
  }
}
