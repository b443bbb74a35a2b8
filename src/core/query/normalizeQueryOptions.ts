import { stringifyQuery } from './queryString';
import type { ResourceRequestOptions } from './resourceDefinition';

/** Serialises `qs` to a query string, so that equal parameters share one cache entry. */
export function normalizeQueryOptions<Options extends ResourceRequestOptions>(
  options: Options,
): Omit<Options, 'variables' | 'signal'> & {
  variables?: Record<string, unknown>;
  context?: Record<string, unknown>;
} {
  const { variables, signal, ...others } = options;
  const { qs, ...otherVariables } = variables ?? {};
  return {
    ...others,
    ...(variables && {
      variables: qs ? { ...otherVariables, qs: stringifyQuery(qs) } : otherVariables,
    }),
    // Deduplication could join this query to an equal request that the signal cannot abort.
    ...(signal && { context: { signal, queryDeduplication: false } }),
  };
}
