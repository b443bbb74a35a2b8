/*
 * Lets a component make requests under keys of its own choice, while the store keeps their state
 * under ids. `createOwnRequests` holds the map from key to id and dispatches the actions, and the
 * hook reads the states of these ids and arranges them by key. The map is not React state, so a
 * new render depends on the store change that follows a dispatch.
 */
import { useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';
import type { Dispatch } from 'redux';
import type { RootState } from '../store';
import { useAppDispatch, useAppSelector } from '../store';
import { request, requestReset } from './requestActions';
import type { RequestDescription } from './requestDescription';
import { requestIn } from './requestMap';
import type { RequestError } from './requestResult';

export type Requests = {
  /** Makes a request. The response of a pending request with the same key is then dropped. */
  request: (key: string, options: RequestDescription) => void;
  /** Resolves with the response, or rejects. Stays pending if a newer request replaces it. */
  requestAsync: <Data>(key: string, options: RequestDescription) => Promise<Data>;
  /**
   * Forgets the key and resets its request in the store. Does nothing for an unknown key.
   */
  requestReset: (key: string) => void;
  responses: Record<string, unknown>;
  loadingMap: Record<string, boolean>;
  errorMap: Record<string, RequestError | null>;
  anyLoading: boolean;
  anyError: RequestError | undefined;
  /**
   * Returns the error of the first failed request whose key is not in the list.
   */
  anyErrorExcept: (keys: readonly string[]) => RequestError | undefined;
};

/** Makes requests, and returns their state by key. Responses after an unmount are dropped. */
export function useRequests(): Requests {
  const dispatch = useAppDispatch();
  // Created once per component, so the ids survive each new render.
  const [own] = useState(() => createOwnRequests(dispatch));
  // `statesIn` builds a new object on every call. Without `shallowEqual`, every change in the
  // store would render the component again.
  const states = useAppSelector((root: RootState) => own.statesIn(root), shallowEqual);
  useEffect(() => own.resetAll, [own]);

  const entries = Object.entries(states);
  const anyErrorExcept = (keys: readonly string[]) =>
    entries.find(([key, state]) => !keys.includes(key) && state?.error)?.[1]?.error ?? undefined;

  return {
    request: own.request,
    requestAsync: own.requestAsync,
    requestReset: own.requestReset,
    responses: Object.fromEntries(entries.map(([key, state]) => [key, state?.response])),
    loadingMap: Object.fromEntries(entries.map(([key, state]) => [key, state?.loading ?? false])),
    errorMap: Object.fromEntries(entries.map(([key, state]) => [key, state?.error ?? null])),
    anyLoading: entries.some(([, state]) => state?.loading),
    anyError: anyErrorExcept([]),
    anyErrorExcept,
  };
}

/**
 * Shared by all components, so that two of them do not generate the same id.
 */
let startedRequests = 0;

function createOwnRequests(dispatch: Dispatch) {
  const ids = new Map<string, string>();

  function start<Data>(
    key: string,
    options: RequestDescription,
    resolve?: (data: Data) => void,
    reject?: (error?: RequestError) => void,
  ) {
    startedRequests += 1;
    const { id = `request-${startedRequests}` } = options;
    const previousId = ids.get(key);
    // The new id is stored before the dispatch, so that a selector that runs during it already
    // finds the new request.
    ids.set(key, id);
    dispatch(request(id, options, resolve, reject));
    // If a key moves from `request-1` to `request-2`, the first is reset. If the caller passes the
    // same `id` again, a reset would hit the request that has just started.
    if (previousId !== undefined && previousId !== id) dispatch(requestReset(previousId));
  }

  function reset(key: string) {
    const id = ids.get(key);
    ids.delete(key);
    if (id !== undefined) dispatch(requestReset(id));
  }

  return {
    request: (key: string, options: RequestDescription) => start(key, options),
    requestAsync: <Data>(key: string, options: RequestDescription) =>
      new Promise<Data>((resolve, reject) => start(key, options, resolve, reject)),
    requestReset: reset,
    // Goes through a copy of the keys, because `reset` deletes them from the map.
    resetAll: () => [...ids.keys()].forEach(reset),
    statesIn: (root: RootState) =>
      Object.fromEntries([...ids].map(([key, id]) => [key, requestIn(root.get('app/api'), id)])),
  };
}
