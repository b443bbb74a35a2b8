import type { UnknownAction } from 'redux';
import { HttpMethod, type RequestDescription } from './requestDescription';
import type { RequestError } from './requestResult';

type Meta = Record<string, unknown>;
type Headers = Record<string, string> | undefined;

/**
 * Options for the actions that a request dispatches: `request` for the one that starts it,
 * `success` and `failure` for the one with the result. `meta` becomes the `meta` of that action,
 * and `handler` is called just before the action is dispatched.
 */
export type NamedRequestOptions<Data = unknown> = {
  request?: { meta?: Meta };
  success?: {
    meta?: Meta | ((data: Data) => Meta);
    handler?: (data: Data, headers: Headers) => void;
  };
  failure?: {
    meta?: Meta | ((error?: RequestError) => Meta);
    handler?: (error: RequestError | undefined, headers: Headers) => void;
  };
};

/**
 * Returns the action that starts a request. If `name` begins with the prefix of a reducer from
 * `createApiReducer`, that reducer keeps the state of the request.
 */
export function apiRequest<Data>(
  name: string,
  description: Omit<RequestDescription, 'method'> & { method?: HttpMethod },
  options: NamedRequestOptions<Data> = {},
) {
  return {
    type: 'APP/API/REQUEST',
    name,
    apiOptions: { method: HttpMethod.get, ...description },
    options: options as NamedRequestOptions,
    meta: options.request?.meta,
  } as const;
}

export type NamedRequest = ReturnType<typeof apiRequest>;

export function apiRequestSuccess(
  name: string,
  response: unknown,
  responseHeaders: Headers,
  meta: Meta | undefined,
  requestActionParams: UnknownAction,
) {
  return {
    type: 'APP/API/REQUEST_SUCCESS',
    name,
    response,
    responseHeaders,
    meta,
    requestActionParams,
  } as const;
}

export function apiRequestFailure(
  name: string,
  error: RequestError | undefined,
  responseHeaders: Headers,
  meta: Meta | undefined,
  requestActionParams: UnknownAction,
) {
  return {
    type: 'APP/API/REQUEST_FAILURE',
    name,
    error,
    responseHeaders,
    meta,
    requestActionParams,
  } as const;
}

export type NamedRequestEvent =
  | NamedRequest
  | ReturnType<typeof apiRequestSuccess | typeof apiRequestFailure>
  | { type: 'APP/API/CLEAR'; name: string };
