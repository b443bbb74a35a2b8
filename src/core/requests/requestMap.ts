/*
 * Keeps the states of requests in one immutable map, next to two totals over all of them. Changes
 * go through `updateRequest` or `removeRequest`, which recompute the totals each time.
 * `anyLoading` and `anyError` are therefore reserved and cannot serve as request keys.
 */
import { Map as ImmutableMap } from 'immutable';
import type { RequestError } from './requestResult';

export type ApiRequestState = {
  loading: boolean;
  error: RequestError | null;
  response: unknown;
};

/** The state of each request by id or name, plus `anyLoading` and `anyError` for all of them. */
export type RequestMap = ImmutableMap<string, unknown>;

/**
 * Has no totals yet; the first update or removal adds them.
 */
export const noRequests: RequestMap = ImmutableMap();

const idle: ApiRequestState = { loading: false, error: null, response: null };

export function requestIn(requests: RequestMap, key: string): ApiRequestState | undefined {
  return requests.get(key) as ApiRequestState | undefined;
}

export function updateRequest(
  requests: RequestMap,
  key: string,
  change: Partial<ApiRequestState>,
): RequestMap {
  // Merges the change into the current state, or into `idle` for a new key, so fields that the
  // change omits keep their value.
  return withTotals(requests.set(key, { ...(requestIn(requests, key) ?? idle), ...change }));
}

export function removeRequest(requests: RequestMap, key: string): RequestMap {
  return withTotals(requests.delete(key));
}

function withTotals(requests: RequestMap): RequestMap {
  // The totals are not request states. Left in, an `anyError` of undefined would make the
  // destructuring below throw.
  const states = requests
    .deleteAll(['anyLoading', 'anyError'])
    .toList() as Iterable<ApiRequestState>;
  const all = [...states];
  return requests
    .set(
      'anyLoading',
      all.some(({ loading }) => loading),
    )
    .set('anyError', all.find(({ error }) => error)?.error);
}
