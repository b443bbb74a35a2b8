/*
 * Reads a response as text or as a blob and returns it together with the response headers. Both
 * readers share one fetch step, which throws for a status of 400 or more.
 */
import type { RequestResult } from './requestResult';

async function fetchAnswer(url: string, options: RequestInit) {
  const response = await fetch(url, options);
  // Throws the parsed body alone, so the error has a `status` only if the body contains one.
  if (response.status >= 400) throw await response.json();
  return response;
}

export async function fetchText(url: string, options: RequestInit): Promise<RequestResult<string>> {
  const response = await fetchAnswer(url, options);
  return { headers: Object.fromEntries(response.headers), data: await response.text() };
}

export async function fetchBlob(url: string, options: RequestInit): Promise<RequestResult<Blob>> {
  const response = await fetchAnswer(url, options);
  return { headers: Object.fromEntries(response.headers), data: await response.blob() };
}
