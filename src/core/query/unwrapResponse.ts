import type { CachedResource } from './cachedResource';
import { handOut } from './handOut';
import type { ResourceSearch } from './normalizeResourceResponse';

const toResource = ({ resource }: CachedResource) => handOut(resource);

const isRecord = (response: object): response is CachedResource => 'resource' in response;
const isSearch = (response: object): response is ResourceSearch => 'related' in response;

/**
 * What the client's answer means to a screen: plain resources, or the kept keys of a custom
 * document. Mutations with a name of their own answer nothing.
 */
export function unwrapResponse<Found>(answer: unknown): Found | undefined {
  const response = (answer as { response?: unknown } | null | undefined)?.response;
  return unwrap(response) as Found | undefined;
}

function unwrap(response: unknown): unknown {
  if (typeof response !== 'object' || response === null) return undefined;
  if (Array.isArray(response)) return response.map(toResource);
  if (isRecord(response)) return toResource(response);
  if (!isSearch(response)) return handOut(response);
  const { results, total, related } = response;
  return { results: results.map(toResource), total, related: related.map(toResource) };
}
