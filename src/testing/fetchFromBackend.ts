import { type IncomingMessage, request as sendOverHttp } from 'node:http';
import { buffer } from 'node:stream/consumers';
import { runInNewContext } from 'node:vm';
import { expect, onTestFinished, vi } from 'vitest';
import { settings } from '@/core/settings/settings';
import type { Brand } from '@/vocabulary';
import { createBackend } from '../../backend/createBackend';
import { listen } from '../../backend/listen';

export type TestBackend = Awaited<ReturnType<typeof fetchFromBackend>>;

/**
 * Starts a local back end for the current test. Until the test ends, `fetch` sends its requests
 * there and the runtime settings are those of this back end. The test fails if the back end does
 * not know the path of a request.
 */
export async function fetchFromBackend(brand: Brand = 'VELMORA') {
  const backend = createBackend({ brand, control: true });
  const server = await listen(async (request, response) => {
    if (await backend.handle(request, response)) return;
    response.writeHead(404).end(`No service at ${request.url}`);
  }, 0);
  const unknownRequests: string[] = [];
  const settingsBefore = { ...settings };
  let isTestOver = false;

  async function answer(input: RequestInfo | URL, init?: RequestInit): Promise<Response> {
    const url = new URL(input instanceof Request ? input.url : input, location.href);
    const reply = await send(server.url + url.pathname + url.search, init);
    const body = await buffer(reply);
    const status = reply.statusCode;
    if (url.origin !== location.origin || (status === 404 && body.includes('No service at'))) {
      unknownRequests.push(url.href);
    }
    const headers = { 'content-type': reply.headers['content-type'] ?? 'text/plain' };
    return new Response(body.length > 0 ? new Uint8Array(body) : null, { status, headers });
  }

  /** After the test, the promises of open requests never settle, as if the page had been closed. */
  function fakeFetch(...request: Parameters<typeof fetch>): Promise<Response> {
    return new Promise((resolve, reject) => {
      answer(...request).then(
        (response) => isTestOver || resolve(response),
        (error) => isTestOver || reject(error),
      );
    });
  }

  vi.stubGlobal('fetch', fakeFetch);
  const page: { environment?: object } = {};
  runInNewContext(await (await fakeFetch('/environment.js')).text(), { window: page, location });
  Object.assign(settings, page.environment);

  onTestFinished(async () => {
    isTestOver = true;
    for (const name of Object.keys(settings)) Reflect.deleteProperty(settings, name);
    Object.assign(settings, settingsBefore);
    await server.stop();
    expect(unknownRequests, 'requests that the local back end does not know').toEqual([]);
  });
  return backend.controls;
}

function send(url: string, { method, headers, body, signal }: RequestInit = {}) {
  return new Promise<IncomingMessage>((resolve, reject) => {
    const options = { method, headers: Object.fromEntries(new Headers(headers)), agent: false };
    const request = sendOverHttp(url, options, resolve);
    request.on('error', () => reject(new TypeError('Failed to fetch')));
    signal?.addEventListener('abort', () => {
      reject(signal.reason);
      request.destroy();
    });
    request.end(body ?? undefined);
  });
}
