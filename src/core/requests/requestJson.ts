import { authHeaders } from './authHeaders';
import { mayReceiveToken } from './backEndAddress';
import { type HttpMethod, JSON_HEADERS } from './requestDescription';

export type JsonRequest = {
  method?: HttpMethod;
  /** Serialised as JSON. */
  body?: unknown;
  /** Sends no token; a GET then needs no CORS preflight. */
  isAnonymous?: boolean;
  /** For endpoints whose status is their whole answer. */
  ignoresReplyBody?: boolean;
  signal?: AbortSignal;
};

type JsonReply<Body> = { ok: true; body: Body } | { ok: false; status: number };

/**
 * One request outside the store and the query cache; build its URL with `serviceUrl`. A refusal is
 * returned with its status. Rejects without a network, and when a successful reply is not JSON.
 */
export async function requestJson<Body = unknown>(
  url: string,
  { method, body, isAnonymous, ignoresReplyBody, signal }: JsonRequest = {},
): Promise<JsonReply<Body>> {
  const response = await fetch(url, {
    method,
    headers: {
      ...((body !== undefined || !isAnonymous) && JSON_HEADERS),
      ...(!isAnonymous && mayReceiveToken(url) && authHeaders()),
    },
    body: JSON.stringify(body),
    signal,
  });
  if (!response.ok) return { ok: false, status: response.status };
  return { ok: true, body: ignoresReplyBody ? undefined : await response.json() };
}
