/*
 * Creates the actions that mark the start, the success, the failure and the reset of a request.
 * The shared `id` ties them together, and `RequestEvent` is the union that reducers switch on.
 */
import type { RequestDescription } from './requestDescription';
import type { RequestError } from './requestResult';

export function request<Data = unknown>(
  id: string,
  options: RequestDescription,
  resolve?: (data: Data) => void,
  reject?: (error?: RequestError) => void,
) {
  // `as const` keeps `type` a literal; as a plain string it could not narrow `RequestEvent` in a
  // `switch`.
  return { type: 'app/api/request', id, options, resolve, reject } as const;
}

export function requestSuccess(id: string, options: RequestDescription, response: unknown) {
  return { type: 'app/api/request/success', id, options, response } as const;
}

export function requestFailure(id: string, options: RequestDescription, error?: RequestError) {
  return { type: 'app/api/request/failure', id, options, error } as const;
}

export function requestReset(id: string) {
  return { type: 'app/api/request/reset', id } as const;
}

export type RequestEvent = ReturnType<
  typeof request | typeof requestSuccess | typeof requestFailure | typeof requestReset
>;
