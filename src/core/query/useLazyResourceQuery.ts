/*
 * Gives a component a function that queries through the Apollo client on demand, along with the
 * state of the newest run. Each run turns success or failure into a result object, which goes to
 * the caller and, unless a newer run has started, into the state.
 */
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useRef, useState } from 'react';
import { normalizeQueryOptions } from './normalizeQueryOptions';
import type { ResourceRequestOptions } from './resourceDefinition';
import type { ResourceDocument } from './resourceDocument';
import { unwrapResponse } from './unwrapResponse';
import type { ResourceResult } from './useResourceQuery';

export type LazyResourceOptions = ResourceRequestOptions & {
  /** Defaults to "cache-first". */
  fetchPolicy?: 'cache-first' | 'network-only' | 'no-cache' | 'cache-only';
};

export type LazyResourceState<Found> = ResourceResult<Found> & { loading: boolean };

/**
 * Runs the query on demand. The promise never rejects (a failure is returned as `error`), and it
 * resolves even after the component has unmounted.
 */
export function useLazyResourceQuery<Found>(
  document: ResourceDocument<Found>,
  options: LazyResourceOptions = {},
): [
  run: (options?: LazyResourceOptions) => Promise<ResourceResult<Found>>,
  state: LazyResourceState<Found>,
] {
  const client = useApolloClient();
  const [state, setState] = useState<LazyResourceState<Found>>({ data: undefined, loading: false });
  const hookOptions = useRef(options);
  // Runs after every render, so that `run` reads the latest options without changing its identity
  // when the caller passes a new object.
  useEffect(() => {
    hookOptions.current = options;
  });
  const newestRun = useRef<Promise<unknown>>(undefined);

  // Options of a run replace the hook's key by key: its `variables` are not merged with the
  // hook's.
  const run = useCallback(
    async (runOptions?: LazyResourceOptions) => {
      // Keeps the previous data while loading, but drops an earlier error.
      setState(({ data }) => ({ data, loading: true }));
      const answer = client
        .query({
          query: document,
          ...normalizeQueryOptions({ ...hookOptions.current, ...runOptions }),
        })
        .then(
          ({ data }): ResourceResult<Found> => ({ data: unwrapResponse<Found>(data) }),
          (error): ResourceResult<Found> => ({ data: undefined, error }),
        );
      newestRun.current = answer;
      const result = await answer;
      // If run A answers after run B has started, A's caller gets A's result, but the state waits
      // for B.
      if (newestRun.current === answer) setState({ ...result, loading: false });
      return result;
    },
    [client, document],
  );
  return [run, state];
}
