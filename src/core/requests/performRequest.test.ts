/*
 * Tests `performRequest` and `getRequest` against a real store and a mocked `fetch`. Each test
 * queues the answers that `fetch` gives, runs the saga to its end, and checks both its result and
 * the calls it made. The cases cover the single retry, the shape of errors, which URLs get the
 * token, and the order of query parameters.
 */
import { createMemoryHistory } from 'history';
import { expect, test, vi } from 'vitest';
import { appLogger } from '@/vocabulary';
import { authenticationReducer } from '../appState';
import { configureStore } from '../store';
import { performRequest } from './performRequest';
import type { RequestDescription } from './requestDescription';
import { getRequest } from './requestShorthands';

/**
 * A browser's network error has no `status`, which is what makes `performRequest` consider a
 * retry.
 */
const offline = () => new TypeError('Load failed');
/**
 * Returns a factory, because the body of a `Response` can be read only once and each call needs
 * its own.
 */
const reply = (status: number, body?: string) => () => new Response(body, { status });

function startStore(answers: (() => Response | Error)[] = [reply(200, '{}')]) {
  vi.spyOn(appLogger, 'warn').mockReturnValue();
  const fetch = vi.spyOn(globalThis, 'fetch');
  for (const answer of answers) {
    // Queues one answer per call, in order: with `[offline, reply(200, '{"id":1}')]` the first
    // call rejects and the second resolves.
    fetch.mockImplementationOnce(async () => {
      const outcome = answer();
      if (outcome instanceof Error) throw outcome;
      return outcome;
    });
  }
  // No root sagas are needed, since `perform` runs the saga under test directly on the store.
  const store = configureStore({
    history: createMemoryHistory(),
    slices: { authentication: authenticationReducer },
    sagas: [],
  });
  const perform = (description: Partial<RequestDescription>) => {
    const { endpoint = 'v1/device' } = description;
    // The description is spread last, so a test can replace the method, as the POST case does.
    const whole = { method: 'GET', endpoint, ...description } as const;
    return store.runSaga(performRequest, endpoint, whole).toPromise();
  };
  return { store, fetch, perform };
}

const gone = { message: 'Gone' };

// The number of `answers` is also the expected number of calls to `fetch`. A failed GET without a
// status therefore lists two answers, while a POST or an error with a status lists one.
test.each<{
  name: string;
  request?: Partial<RequestDescription>;
  answers: (() => Response | Error)[];
  result: object;
}>([
  {
    name: 'a network error and a successful retry of a GET',
    answers: [offline, reply(200, '{"id":1}')],
    result: { data: { id: 1 } },
  },
  {
    name: 'a network error and one failed retry of a GET',
    answers: [offline, offline],
    result: { error: offline() },
  },
  {
    name: 'a network error, without a retry of a POST',
    request: { method: 'POST', body: '{}' },
    answers: [offline],
    result: { error: offline() },
  },
  {
    name: 'a response with status 500 and a JSON body',
    answers: [reply(500, '{"message":"Gone"}')],
    result: { error: { status: 500, ...gone } },
  },
  {
    name: 'a response with status 400 and another status in its body',
    answers: [reply(400, '{"status":409}')],
    result: { error: { status: 409 } },
  },
  {
    name: 'a response with status 204',
    answers: [reply(204)],
    result: { data: { status: 204 } },
  },
  {
    name: 'a response with status 200 but without JSON',
    answers: [reply(200, '')],
    result: { error: { status: 200 } },
  },
  {
    name: 'a response with status 404 and one retry of an html request',
    request: { type: 'html' },
    answers: [reply(404, '{"message":"Gone"}'), reply(404, '{"message":"Gone"}')],
    result: { error: gone },
  },
])('performRequest returns $result after $name', async ({ request = {}, answers, result }) => {
  const { fetch, perform } = startStore(answers);
  // Matches only the listed fields, so the cases can leave out others, such as the `url` of an
  // error.
  expect(await perform(request)).toMatchObject(result);
  expect(fetch).toHaveBeenCalledTimes(answers.length);
});

// An endpoint that begins with `//` or a scheme counts as absolute and goes out unchanged. One
// that begins with a single slash is still relative to the API, which gives the double slash in
// `/api//v1/device`.
test.each([
  { endpoint: 'v1/device', url: '/api/v1/device', isTrusted: true },
  { endpoint: '/v1/device', url: '/api//v1/device', isTrusted: true },
  { endpoint: 'https://elsewhere.example/file', url: 'https://elsewhere.example/file' },
  { endpoint: '//elsewhere.example/file', url: '//elsewhere.example/file' },
])(
  'performRequest sends the token to $endpoint only if that is one of our services',
  async ({ endpoint, url, isTrusted = false }) => {
    const { store, fetch, perform } = startStore();
    store.dispatch({ type: 'app/Authentication/AUTH_SUCCESS', token: 'secret' });
    // The expected options below have no body, because `performRequest` drops it for a GET.
    await perform({ endpoint, body: 'left out of a GET' });

    const headers = isTrusted ? { headers: { Authorization: 'Bearer secret' } } : {};
    const signal = expect.any(AbortSignal);
    expect(fetch).toHaveBeenCalledWith(url, { method: 'GET', signal, ...headers });
  },
);

// Also shows that an array repeats its parameter and that an undefined value is left out.
test('getRequest sorts its query parameters by name', async () => {
  const { store, fetch } = startStore();
  await store.runSaga(getRequest, 'v1/list', { b: 1, a: ['x', 'y'], c: undefined }).toPromise();
  expect(fetch).toHaveBeenCalledWith('/api/v1/list?a=x&a=y&b=1', {
    method: 'GET',
    signal: expect.any(AbortSignal),
  });
});
