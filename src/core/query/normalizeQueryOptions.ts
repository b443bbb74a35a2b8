import { stringifyQuery } from './queryString';
import type { ResourceVariables } from './resourceDefinition';

/** Serialises `qs` to a query string, so that equal parameters share one cache entry. */
export function normalizeQueryOptions<Options extends { variables?: ResourceVariables }>(
  options: Options,
): Omit<Options, 'variables'> & { variables?: Record<string, unknown> } {
  const { variables, ...others } = options;
  if (!variables) return others;
  const { qs, ...otherVariables } = variables;
  return {
    ...others,
    variables: qs ? { ...otherVariables, qs: stringifyQuery(qs) } : otherVariables,
  };
}
