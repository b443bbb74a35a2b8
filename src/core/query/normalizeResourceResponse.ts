/*
 * Turns each shape of response body into cached resources: an array item by item, a body with
 * `reverseIncludes` into a search result, and any other object into a single resource. An empty
 * body gives null.
 */
import { type CachedResource, type Identified, toCachedResource } from './cachedResource';

export type ResourceSearch = {
  __typename: 'ResourceSearch';
  results: CachedResource[];
  total: number;
  related: CachedResource[];
};

type SearchBody = {
  results: Identified[];
  total: number;
  includes?: Record<string, Identified>;
  reverseIncludes: Record<string, Identified[]>;
};

/**
 * An empty `reverseIncludes` also marks a search, so `searchOf` adds `{}` where a reply lacks the
 * key.
 */
const isSearchBody = (body: object): body is SearchBody => 'reverseIncludes' in body;

/** Converts a response body to its cached form, with one record for each resource. */
export function normalizeResourceResponse(
  body: object | null,
  type?: string,
): CachedResource | CachedResource[] | ResourceSearch | null {
  if (!body) return null;
  if (Array.isArray(body)) return body.map((resource) => toCachedResource(resource, type));
  if (!isSearchBody(body)) return toCachedResource(body, type);

  // In `related`, the reverse includes come before the includes, and they are converted without
  // `type`.
  const { results, total, includes = {}, reverseIncludes } = body;
  return {
    __typename: 'ResourceSearch',
    results: results.map((resource) => toCachedResource(resource, type)),
    total,
    related: [
      ...Object.values(reverseIncludes)
        .flat()
        .map((resource) => toCachedResource(resource)),
      ...Object.values(includes).map((resource) => toCachedResource(resource, type)),
    ],
  };
}
