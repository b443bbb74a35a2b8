import { authHeaders } from './authHeaders';
import { mayReceiveToken } from './backEndAddress';
import { type HttpMethod, JSON_HEADERS } from './requestDescription';
import { withTimeLimit } from './startTimeLimit';

export type JsonRequest = {
  method?: HttpMethod;
  /** Serialised as JSON. */
  body?: unknown;
  /** Sends no token; a GET then needs no CORS preflight. */
  isAnonymous?: boolean;
  /** For endpoints that respond with a status only. */
  ignoresReplyBody?: boolean;
  /** Removes the time limit, for requests that nobody waits for. */
  mayTakeLong?: boolean;
};

type JsonReply<Body> = { ok: true; body: Body } | { ok: false; status: number };

/**
 * Makes a request that uses neither the store nor the query cache. Build its URL with `serviceUrl`.
 * An error response is returned with its status. The promise rejects after a network error, or if a
 * successful response is not JSON.
 */
export function requestJson<Body = unknown>(
  url: string,
  request: JsonRequest = {},
): Promise<JsonReply<Body>> {
  const exchange = (signal?: AbortSignal) => exchangeJson<Body>(url, request, signal);
  return request.mayTakeLong ? exchange() : withTimeLimit(exchange);
}

const longBody = 1_000_000;

/** A browser copies a long string, such as one with a photo, much faster into a Blob. */
const toBody = (json: string) => (json.length < longBody ? json : new Blob([json]));

async function exchangeJson<Body>(
  url: string,
  { method, body, isAnonymous, ignoresReplyBody }: JsonRequest,
  signal?: AbortSignal,
): Promise<JsonReply<Body>> {
  const response = await fetch(url, {
    method,
    headers: {
      ...((body !== undefined || !isAnonymous) && JSON_HEADERS),
      ...(!isAnonymous && mayReceiveToken(url) && authHeaders()),
    },
    body: body === undefined ? undefined : toBody(JSON.stringify(body)),
    signal,
  });
  if (!response.ok) return { ok: false, status: response.status };
  return { ok: true, body: ignoresReplyBody ? undefined : await response.json() };
}
