import type { CachedResource } from './cachedResource';
import { handOut } from './handOut';
import type { ResourceSearch } from './normalizeResourceResponse';

const toResource = ({ resource }: CachedResource) => handOut(resource);

type Answer = CachedResource | ResourceSearch | { __typename?: undefined };

/**
 * What the client's answer means to a screen: plain resources, or the kept keys of a custom
 * document. Mutations with a name of their own answer nothing.
 */
export function unwrapResponse<Found>(answer: unknown): Found | undefined {
  const { response } = (answer ?? {}) as { response?: Parameters<typeof unwrap>[0] };
  return unwrap(response) as Found | undefined;
}

function unwrap(response: Answer | CachedResource[] | null | undefined): unknown {
  if (!response) return undefined;
  if (Array.isArray(response)) return response.map(toResource);
  if (response.__typename === 'CachedResource') return toResource(response);
  if (response.__typename !== 'ResourceSearch') return handOut(response);
  const { results, total, related } = response;
  return { results: results.map(toResource), total, related: related.map(toResource) };
}
