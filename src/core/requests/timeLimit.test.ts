/*
 * Runs the ways of making a request under fake timers and checks when they give up: after 45
 * seconds where a limit applies, with one limit for a request and its repetition, and with no
 * timer left behind. `fetch` is a mock that never responds unless a test overrides it. The helpers
 * `perform` and `query` wrap a request in a `send` function that returns a promise, so that one
 * test body can run against different clients.
 */
import { createMemoryHistory } from 'history';
import { beforeEach, expect, test, vi } from 'vitest';
import { appLogger } from '@/vocabulary';
import { authenticationReducer } from '../appState';
import { queryClient, type ResourceDefinition, resourceFactory } from '../query';
import { configureStore } from '../store';
import { performRequest } from './performRequest';
import type { RequestDescription } from './requestDescription';
import { requestJson } from './requestJson';
import { waitWithLimit } from './startTimeLimit';

const fetchMock = vi.fn<typeof fetch>();

/** A server that accepts the request and never responds. */
const neverAnswers: typeof fetch = (_, init) =>
  new Promise((_resolve, reject) => {
    // A request without a limit may come without a signal, and its promise then stays pending
    // forever.
    const { signal } = init ?? {};
    // A signal that is already aborted fires no further `abort` event. Without this check, a
    // repetition that starts after the limit would hang instead of failing at once.
    if (signal?.aborted) reject(signal.reason);
    signal?.addEventListener('abort', () => reject(signal.reason));
  });

beforeEach(() => {
  // The tests move the clock themselves, so 45 seconds pass without a real wait.
  vi.useFakeTimers();
  // The reset also forgets the calls of the previous test, so that call counts and `lastCall`
  // refer to the current one.
  vi.stubGlobal('fetch', fetchMock.mockReset().mockImplementation(neverAnswers));
  vi.spyOn(appLogger, 'warn').mockReturnValue();
});

/**
 * Builds a new store for each call and runs the `performRequest` saga in it. The saga returns its
 * error as part of the result, so the error is thrown here to make the promise reject like those
 * of the other clients.
 */
const perform = (description: Partial<RequestDescription>) => async () => {
  const store = configureStore({
    history: createMemoryHistory(),
    slices: { authentication: authenticationReducer },
    sagas: [],
  });
  // The description comes last, so a case can replace the method, as the one with a form does.
  const whole = { method: 'GET', endpoint: 'v1/device', ...description } as const;
  const { error } = await store.runSaga(performRequest, whole.endpoint, whole).toPromise();
  if (error) throw error;
};

/**
 * Makes the document once and returns a function that sends it. With `no-cache`, a result stored
 * by another test cannot answer the query, so `fetch` is really called.
 */
const query = (definition: Partial<ResourceDefinition> = {}) => {
  const document = resourceFactory.makeQueryDocument({
    type: 'Task',
    path: 'v2/task',
    ...definition,
  });
  return () => queryClient.query({ query: document, fetchPolicy: 'no-cache' });
};

const form = new FormData();

// Cases without `hasLimit` must still be pending long after the 45 seconds.
test.each<{ name: string; send: () => Promise<unknown>; hasLimit?: boolean }>([
  { name: 'performRequest', send: perform({}), hasLimit: true },
  { name: 'performRequest for text', send: perform({ type: 'html' }), hasLimit: true },
  { name: 'performRequest for a PDF', send: perform({ type: 'pdf' }) },
  { name: 'performRequest for a blob', send: perform({ type: 'blob' }) },
  { name: 'performRequest with a form', send: perform({ method: 'POST', body: form }) },
  { name: 'requestJson', send: () => requestJson('/api/code'), hasLimit: true },
  {
    name: 'requestJson that may take long',
    send: () => requestJson('/api/code', { mayTakeLong: true }),
  },
  { name: 'the query client', send: query(), hasLimit: true },
  { name: 'the query client that may take long', send: query({ mayTakeLong: true }) },
])('$name fails after 45 seconds: $hasLimit', async ({ send, hasLimit = false }) => {
  // The same mock takes both outcomes, so a request that ends early is noticed whether it succeeds
  // or fails.
  const ended = vi.fn();
  send().then(ended, ended);
  // One millisecond before the limit. The next step adds 1 ms and reaches exactly 45,000, or adds
  // 600,000 ms for a request without a limit, which brings the clock to 644,999.
  await vi.advanceTimersByTimeAsync(44_999);
  expect(ended).not.toHaveBeenCalled();
  // The query client delays its retry, which then fails at once.
  await vi.advanceTimersByTimeAsync(hasLimit ? 1 : 600_000);
  expect(ended).toHaveBeenCalledTimes(hasLimit ? 1 : 0);
  // The signal of the last call must be aborted exactly when there is a limit. A call without a
  // signal counts as not aborted.
  expect(fetchMock.mock.lastCall?.[1]?.signal?.aborted ?? false).toBe(hasLimit);
  expect(vi.getTimerCount()).toBe(0);
});

test.each([
  { name: 'performRequest', send: perform({}) },
  { name: 'the query client', send: query() },
])('$name has one limit for a request and its repetition', async ({ send }) => {
  // Only the first call fails, after 30 seconds. The repetition gets the mock that never responds
  // and has about 15 seconds left. With a limit of its own it would last until about 75 seconds,
  // and the check at 45 would fail.
  fetchMock.mockImplementationOnce(async () => {
    await new Promise((resolve) => setTimeout(resolve, 30_000));
    throw new TypeError('Load failed');
  });
  const failed = vi.fn();
  send().catch(failed);
  await vi.advanceTimersByTimeAsync(44_999);
  expect(fetchMock).toHaveBeenCalledTimes(2);
  expect(failed).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  expect(failed).toHaveBeenCalledOnce();
});

test.each([
  { name: 'performRequest', send: perform({}) },
  { name: 'requestJson', send: () => requestJson('/api/code') },
  { name: 'the query client', send: query() },
])('$name stops its timer when the response has arrived', async ({ send }) => {
  // The request ends long before its limit, so a timer that still counts here was not cleared.
  fetchMock.mockResolvedValue(Response.json({ id: 't1' }));
  await send();
  expect(vi.getTimerCount()).toBe(0);
});

test('a shared query is aborted when nobody needs it any more, and not before', async () => {
  // Both observers use the same document, so their queries are merged into one call of `fetch`.
  const document = resourceFactory.makeQueryDocument({ type: 'Task', path: 'v2/task' });
  const observe = () => queryClient.watchQuery({ query: document }).subscribe(() => undefined);
  const screens = [observe(), observe()];
  await vi.advanceTimersByTimeAsync(1000);
  expect(fetchMock).toHaveBeenCalledOnce();
  const signal = fetchMock.mock.lastCall?.[1]?.signal;

  screens[0]?.unsubscribe();
  await vi.advanceTimersByTimeAsync(1000);
  // The second observer still needs the response, so the first one to leave must not abort the
  // request.
  expect(signal?.aborted).toBe(false);
  screens[1]?.unsubscribe();
  await vi.advanceTimersByTimeAsync(1000);
  expect(signal?.aborted).toBe(true);
  expect(vi.getTimerCount()).toBe(0);
});

test('waitWithLimit returns the result of the work, or fails or goes on once the limit has passed', async () => {
  await expect(waitWithLimit(Promise.resolve('done'), 2000)).resolves.toBe('done');
  const endless = new Promise(() => undefined);
  const failed = vi.fn();
  const wentOn = vi.fn();
  waitWithLimit(endless, 2000).catch(failed);
  waitWithLimit(endless, 2000, () => 'late').then(wentOn);
  await vi.advanceTimersByTimeAsync(1999);
  // Joins the calls of both mocks, so an empty list shows that neither outcome came before the
  // 2000 ms.
  expect([failed, wentOn].flatMap(({ mock }) => mock.calls)).toEqual([]);
  await vi.advanceTimersByTimeAsync(1);
  expect(failed).toHaveBeenCalledOnce();
  expect(wentOn).toHaveBeenCalledWith('late');
});
