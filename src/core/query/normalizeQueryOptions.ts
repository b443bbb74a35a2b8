import { stringifyQuery } from './queryString';
import type { ResourceRequestOptions } from './resourceDefinition';

/** Serialises `qs` to a query string, so that equal parameters share one cache entry. */
export function normalizeQueryOptions<Options extends ResourceRequestOptions>(
  options: Options,
): Omit<Options, 'variables'> & { variables?: Record<string, unknown> } {
  const { variables, ...others } = options;
  const { qs, ...otherVariables } = variables ?? {};
  return {
    ...others,
    ...(variables && {
      variables: qs ? { ...otherVariables, qs: stringifyQuery(qs) } : otherVariables,
    }),
  };
}
