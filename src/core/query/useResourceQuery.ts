import type { NetworkStatus } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useCallback, useEffect, useEffectEvent, useMemo } from 'react';
import { normalizeQueryOptions } from './normalizeQueryOptions';
import type { QueryError } from './queryError';
import { noteRenderedQuery } from './renderedQueries';
import type { ResourceVariables } from './resourceDefinition';
import type { ResourceDocument } from './resourceDocument';
import { unwrapResponse } from './unwrapResponse';
import { useRefetchOnVisible } from './useRefetchOnVisible';

export type ResourceQueryOptions<Found> = {
  variables?: ResourceVariables;
  /** Defaults to "cache-first". */
  fetchPolicy?: 'cache-first' | 'cache-and-network' | 'network-only' | 'no-cache' | 'cache-only';
  skip?: boolean;
  onCompleted?: (data: Found | undefined) => void;
  /**
   * Refetches when the page becomes visible after being hidden for more than this many
   * milliseconds.
   */
  refetchOnVisibleMs?: number;
};

export type ResourceResult<Found> = { data: Found | undefined; error?: QueryError };

export type ResourceQueryResult<Found> = {
  /** Copies of the cached resources. After an error, the previously cached data. */
  data: Found | undefined;
  loading: boolean;
  error: QueryError | undefined;
  networkStatus: NetworkStatus;
  /** Never rejects: a failure is returned as `error`. */
  refetch: () => Promise<ResourceResult<Found>>;
};

export function useResourceQuery<Found>(
  document: ResourceDocument<Found>,
  options: ResourceQueryOptions<Found> = {},
): ResourceQueryResult<Found> {
  const { onCompleted, refetchOnVisibleMs, ...queryOptions } = options;
  const { client, data, error, loading, networkStatus, observable } = useQuery(
    document,
    normalizeQueryOptions(queryOptions),
  );
  const { skip = false, fetchPolicy } = queryOptions;
  if (!skip && fetchPolicy !== 'cache-only' && fetchPolicy !== 'no-cache') {
    noteRenderedQuery(document, observable.variables);
  }

  const found = useMemo(() => {
    // Apollo returns no data for a failed query, even when the cache has some.
    const held =
      error && fetchPolicy !== 'no-cache'
        ? client.readQuery({ query: document, variables: observable.variables }, true)
        : data;
    return unwrapResponse<Found>(held);
  }, [client, document, observable, data, error, fetchPolicy]);

  const refetchShared = useCallback(
    () =>
      observable.refetch().then(
        (result): ResourceResult<Found> => ({ data: unwrapResponse<Found>(result.data) }),
        (failure: QueryError): ResourceResult<Found> => ({ data: undefined, error: failure }),
      ),
    [observable],
  );
  const refetch = useCallback(() => {
    // An explicit refetch must make a new request, not wait for an equal one that hangs.
    observable.options.context = { queryDeduplication: false };
    return refetchShared();
  }, [observable, refetchShared]);

  const isCompleted = !skip && !loading && !error;
  const complete = useEffectEvent((answer: Found | undefined) => onCompleted?.(answer));
  useEffect(() => {
    if (isCompleted) complete(found);
  }, [isCompleted, found]);

  useRefetchOnVisible(skip ? undefined : refetchOnVisibleMs, refetchShared);
  return { data: found, loading, error: error as QueryError | undefined, networkStatus, refetch };
}
