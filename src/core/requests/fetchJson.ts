import type { RequestError, RequestResult } from './requestResult';

export async function fetchJson(url: string, options: RequestInit): Promise<RequestResult> {
  const response = await fetch(url, options);
  const { status, statusText } = response;
  if (status === 204) return { data: { status, statusText } };

  const answer: RequestError = { status, statusText, url: response.url };
  const body = await response.json().catch((reason) => {
    // A body that does not arrive in time counts as no response.
    throw options.signal?.aborted ? reason : answer;
  });
  if (response.ok || status === 304) return { data: body };
  throw { ...answer, ...body };
}
