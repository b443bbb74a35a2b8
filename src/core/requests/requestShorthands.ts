/*
 * Shortens the two common calls of `performRequest`, a GET with query parameters and a POST with a
 * JSON body. Both return its generator, so nothing is sent until a saga runs it.
 */
import type { UnknownAction } from 'redux';
import { type QueryParameters, stringifyQuery } from '../query';
import { performRequest } from './performRequest';
import { HttpMethod, JSON_HEADERS, type RequestDescription } from './requestDescription';
import type { RequestError } from './requestResult';

type Succeeded<Data> = (data: Data) => UnknownAction;
type Failed = (error: RequestError) => UnknownAction;

export function getRequest<Data>(
  endpoint: string,
  query?: QueryParameters,
  succeeded?: Succeeded<Data>,
  failed?: Failed,
  extra?: Partial<RequestDescription>,
) {
  const address = query ? `${endpoint}?${stringifyQuery(query)}` : endpoint;
  // `extra` comes last and can override the description, but the request goes to `address` even if
  // `extra` has another `endpoint`.
  const description = { method: HttpMethod.get, endpoint: address, ...extra };
  return performRequest(address, description, succeeded, failed);
}

export function postRequest<Data>(
  endpoint: string,
  body: object,
  succeeded?: Succeeded<Data>,
  failed?: Failed,
  extra?: Partial<RequestDescription>,
) {
  // Headers in `extra` replace `JSON_HEADERS` as a whole, so they must repeat the content type if
  // it is still needed.
  const description = {
    method: HttpMethod.post,
    endpoint,
    headers: JSON_HEADERS,
    body: JSON.stringify(body),
    ...extra,
  };
  return performRequest(endpoint, description, succeeded, failed);
}
