import type { CachedResource } from './cachedResource';
import { copyFromCache } from './copyFromCache';
import type { ResourceSearch } from './normalizeResourceResponse';

const toResource = ({ resource }: CachedResource) => copyFromCache(resource);

type Answer = CachedResource | ResourceSearch | { __typename?: undefined };

/**
 * Converts Apollo's `data` to plain resources. If the query or mutation was built with `keptKeys`,
 * the result is an object with these keys. Returns undefined if the root field is not named
 * "response".
 */
export function unwrapResponse<Found>(answer: unknown): Found | undefined {
  const { response } = (answer ?? {}) as { response?: Parameters<typeof unwrap>[0] };
  return unwrap(response) as Found | undefined;
}

function unwrap(response: Answer | CachedResource[] | null | undefined): unknown {
  if (!response) return undefined;
  if (Array.isArray(response)) return response.map(toResource);
  if (response.__typename === 'CachedResource') return toResource(response);
  if (response.__typename !== 'ResourceSearch') return copyFromCache(response);
  const { results, total, related } = response;
  return { results: results.map(toResource), total, related: related.map(toResource) };
}
