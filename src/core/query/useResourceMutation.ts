/*
 * Wraps Apollo's mutation hook so that callers receive plain resources instead of cache records.
 * The options of the hook and of each call pass through `normalizeQueryOptions`, and both the
 * promise's data and the rendered state through `unwrapResponse`.
 */
import { useMutation } from '@apollo/client/react';
import { useCallback } from 'react';
import { normalizeQueryOptions } from './normalizeQueryOptions';
import type { normalizeResourceResponse } from './normalizeResourceResponse';
import type { QueryError } from './queryError';
import type { ResourceRequestOptions } from './resourceDefinition';
import type { ResourceDocument } from './resourceDocument';
import { unwrapResponse } from './unwrapResponse';
import type { LazyResourceState } from './useLazyResourceQuery';

/**
 * An optimistic response takes the normalized form that `restLink` delivers, not plain resources,
 * because Apollo writes it to the cache like a real answer.
 */
type ResourceMutationOptions = ResourceRequestOptions & {
  /** The expected response by root field, which queries show until the server responds. */
  optimisticResponse?: Record<string, ReturnType<typeof normalizeResourceResponse>>;
};

/** The promise that `mutate` returns rejects if the request fails. */
export function useResourceMutation<Result>(
  document: ResourceDocument<Result>,
  options: ResourceMutationOptions = {},
): [
  mutate: (options?: ResourceMutationOptions) => Promise<{ data: Result | undefined }>,
  state: LazyResourceState<Result>,
] {
  const [execute, { data, loading, error }] = useMutation(document, normalizeQueryOptions(options));
  const mutate = useCallback(
    async (callOptions: ResourceMutationOptions = {}) => {
      const result = await execute(normalizeQueryOptions(callOptions));
      // Gives undefined for a document whose definition sets a `name` other than "response".
      return { data: unwrapResponse<Result>(result.data) };
    },
    [execute],
  );
  return [
    mutate,
    { data: unwrapResponse<Result>(data), loading, error: error as QueryError | undefined },
  ];
}
