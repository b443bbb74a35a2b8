/*
 * Tests the query client, its cache and its hooks together, with only `fetch` replaced. Each test
 * sets the replies of `fetchMock` and then checks the requests sent, the cache or the result of a
 * hook. All tests share one `queryClient`, so its cache is purged before each of them. A request
 * for which a test sets no reply fails as if there were no network.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import {
  cachePersistor,
  extendQueryClient,
  normalizeResourceResponse,
  QueryClientRoot,
  queryClient,
  type ResourceDefinition,
  resourceFactory,
  stringifyQuery,
  useLazyResourceQuery,
  useResourceMutation,
  useResourceQuery,
} from './index';

// Hoisted above the imports, so the endpoints are set before the modules load.
vi.hoisted(() => {
  globalThis.environment = {
    API_ENDPOINT: 'https://api.test',
    CLOUD_API_ENDPOINT: 'https://cloud.test',
    FEED_ENDPOINT: 'https://feed.test',
  };
});

type Kindness = { id: number; text: string; likeCount: number };
type Task = { resourceType: string; id: string; status?: string };

const wrapper = QueryClientRoot;
const client = extendQueryClient(queryClient);

/**
 * Has the same type as `kindness`, so an item of this list and a query by id share one cached
 * record.
 */
const kindnesses = resourceFactory.makeQueryDocument<Kindness[]>({
  type: 'Kindness',
  endpoint: 'feed',
  path: 'kindnesses?{args.qs}',
});
/**
 * The path ends with `/{args.id}`, which lets the cache answer this query from a record that
 * another query fetched.
 */
const kindness = resourceFactory.makeQueryDocument<Kindness>({
  type: 'Kindness',
  endpoint: 'feed',
  path: 'kindnesses/{args.id}',
});
const taskSearch = resourceFactory.makeSearchQueryDocument<Task>({
  type: 'Task',
  path: '/v2/task',
});

const fetchMock = vi.fn<typeof fetch>();
/**
 * Creates a new `Response` for every call, because a body can be read only once and a retry needs
 * its own.
 */
const answer =
  (body: unknown, status = 200) =>
  async () =>
    new Response(JSON.stringify(body), { status });
/**
 * `fetch` rejects with a `TypeError` when no response arrives.
 */
const noNetwork = async () => {
  throw new TypeError('Load failed');
};
const requests = () =>
  fetchMock.mock.calls.map(([url, { method, body } = {}]) =>
    `${method} ${url} ${body ?? ''}`.trim(),
  );

beforeEach(async () => {
  // Apollo ends the queries of an unmounted component asynchronously.
  await new Promise((resolve) => setTimeout(resolve));
  await cachePersistor.purge();
  localStorage.clear();
  // The reset also drops recorded calls and unused one-time replies, which would otherwise reach
  // the next test.
  vi.stubGlobal('fetch', fetchMock.mockReset().mockImplementation(noNetwork));
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

describe('a request of the query client', () => {
  // The first row shows that an id stays within its path segment: its slash and question mark are
  // encoded. The second shows that `stringifyQuery` sorts the keys, encodes `&` within a value and
  // leaves out undefined values, so equal parameters give equal text.
  test.each<[ResourceDefinition, object, string]>([
    [
      { type: 'Task', path: '/v2/task/{args.id}' },
      { id: '../profile?a=1' },
      'https://api.test/api/v2/task/..%2Fprofile%3Fa%3D1',
    ],
    [
      { type: 'Plan', endpoint: 'cloudApi', path: 'v1/actions?{args.qs}' },
      { qs: stringifyQuery({ region: 'VM-AB', brand: 'a&b', locale: undefined }) },
      'https://cloud.test/api/v1/actions?brand=a%26b&region=VM-AB',
    ],
    [{ type: 'Feed', endpoint: 'feed', path: 'feed-items' }, {}, 'https://feed.test/feed-items'],
  ])('queryClient gets %j with variables %j from %s', async (definition, variables, url) => {
    fetchMock.mockImplementation(answer({ id: 1 }));
    await queryClient.query({ query: resourceFactory.makeQueryDocument(definition), variables });
    expect(requests()).toEqual([`GET ${url}`]);
  });

  // Without a token the header is sent empty, not left out.
  test.each([
    { token: null, authorization: '' },
    { token: 'abc', authorization: 'Bearer abc' },
  ])('queryClient sends Authorization header $authorization', async ({ token, authorization }) => {
    // Set after the client was created, so the token has to be read for each request.
    if (token) localStorage.setItem('id_token', token);
    fetchMock.mockImplementation(answer([]));
    await queryClient.query({ query: kindnesses, variables: { qs: '' } });
    expect(fetchMock.mock.calls[0]?.[1]?.headers).toMatchObject({ authorization });
  });

  // A row without a method is a GET request. Without a status, no response arrives.
  test.each([
    { method: undefined, status: 503, calls: 2 },
    { method: undefined, status: 504, calls: 2 },
    { method: undefined, status: undefined, calls: 2 },
    { method: undefined, status: 500, calls: 1 },
    { method: 'PUT', status: 502, calls: 2 },
    { method: 'POST', status: 429, calls: 2 },
    { method: 'POST', status: 502, calls: 1 },
    { method: 'POST', status: undefined, calls: 1 },
    { method: 'POST', status: undefined, isRepeatable: true, calls: 2 },
  ] as const)('queryClient sends method $method $calls times for status $status', async (row) => {
    // `definition` keeps `method` and, in one row, `isRepeatable`, which together with the status
    // decide about a retry. A POST with status 502 may have been applied, so it is sent once. With
    // 429 it was refused, so it is sent twice.
    const { status, calls, ...definition } = row;
    fetchMock.mockImplementation(status ? answer({ message: 'No' }, status) : noNetwork);
    const resource = { type: 'Bundle', path: 'v1/bundle', ...definition };
    const asked = definition.method
      ? queryClient.mutate({
          mutation: resourceFactory.makeMutationDocument({
            ...resource,
            method: definition.method,
          }),
          variables: { input: {} },
        })
      : queryClient.query({ query: resourceFactory.makeQueryDocument(resource) });

    // The caller sees the error only after the last attempt. Without a response there is no
    // status, and the message is a general one instead of `Load failed`.
    await expect(asked).rejects.toMatchObject(
      status
        ? { message: 'No', status }
        : { message: 'Network error: Failed to fetch', status: undefined },
    );
    expect(fetchMock).toHaveBeenCalledTimes(calls);
  });
});

describe('the query cache', () => {
  // The key `reverseIncludes` is what makes this body a search result when it is cached.
  const search = {
    results: [{ resourceType: 'Task', id: 't1' }],
    total: 1,
    includes: { 'Patient/p1': { resourceType: 'Patient', id: 'p1' } },
    reverseIncludes: { Observation: [{ resourceType: 'Observation', id: 'o1' }] },
  };

  test('a search returns related resources too, and caches each of them by its id', async () => {
    fetchMock.mockImplementation(answer(search));
    const onCompleted = vi.fn();
    const { result } = renderHook(() => useResourceQuery(taskSearch, { onCompleted }), { wrapper });
    await waitFor(() => expect(result.current.loading).toBe(false));

    // The reverse includes come first in `related`, and the cache's own `__typename` is not part
    // of the data.
    expect(result.current.data).toEqual({
      results: [{ resourceType: 'Task', id: 't1' }],
      total: 1,
      related: [
        { resourceType: 'Observation', id: 'o1' },
        { resourceType: 'Patient', id: 'p1' },
      ],
    });
    expect(onCompleted.mock.calls).toEqual([[result.current.data]]);
    // The patient was only an include of the search, but can be read by its reference.
    expect(client.readResource('Patient/p1')).toEqual({ resourceType: 'Patient', id: 'p1' });
  });

  test('a query by id returns the item of an earlier array response, without a request', async () => {
    const hug = { id: 17, text: 'Hug', likeCount: 0 };
    fetchMock.mockImplementation(answer([hug]));
    await queryClient.query({ query: kindnesses, variables: { qs: '' } });
    const { result } = renderHook(() => useResourceQuery(kindness, { variables: { id: 17 } }), {
      wrapper,
    });
    // Checked without waiting: the record `Kindness/17` from the list is there at once. The one
    // request counted below is that of the list.
    expect(result.current).toMatchObject({ data: hug, loading: false });
    expect(fetchMock).toHaveBeenCalledTimes(1);
  });

  test('queries with the same type and id but different paths have separate cache entries', async () => {
    // The comma in `<Result,>` keeps the type parameter from being parsed as a JSX tag.
    const define = <Result,>(path: string, key: keyof Result & string) =>
      resourceFactory.makeCustomQueryDocument<Result>({ type: 'Token', path }, [key]);
    // Both paths end with the id and both have type `Token`, yet neither result may be read from a
    // shared record `Token/x`.
    const verify = define<{ valid: boolean }>('v1/token/verify/{args.id}', 'valid');
    const theme = define<{ theme: string }>('v1/token/{args.id}', 'theme');
    fetchMock.mockImplementation(async (url) =>
      answer(String(url).includes('verify') ? { valid: true, extra: 1 } : { theme: 'blue' })(),
    );
    const { result } = renderHook(
      () => [
        useResourceQuery(verify, { variables: { id: 'x' } }).data,
        useResourceQuery(theme, { variables: { id: 'x' } }).data,
      ],
      { wrapper },
    );
    // `extra` is missing because a custom query keeps only the keys listed in its definition.
    await waitFor(() => expect(result.current).toEqual([{ valid: true }, { theme: 'blue' }]));
  });

  test('the query cache has a separate entry for each response without an id', async () => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    fetchMock.mockImplementation(async (url) =>
      answer({ text: String(url).includes('fr') ? 'Bonjour' : 'Hello' })(),
    );
    // The replies have no id to tell them apart. Under one shared record, the second greeting
    // would replace the first.
    const greeting = resourceFactory.makeQueryDocument({ type: 'Greeting', path: 'hi?{args.qs}' });
    const { result } = renderHook(
      () =>
        ['en', 'fr'].map((locale) => useResourceQuery(greeting, { variables: { qs: { locale } } })),
      { wrapper },
    );
    await waitFor(() =>
      expect(result.current.map(({ data }) => data)).toEqual([
        { text: 'Hello' },
        { text: 'Bonjour' },
      ]),
    );
    // A response without an id is still cached, but it is also logged as an error.
    expect(console.error).toHaveBeenCalled();
  });

  test('mutating returned data does not change the cache, and unchanged resources keep their identity', async () => {
    const hug = { id: 1, text: 'Hug', likeCount: 0 };
    const smile = { id: 2, text: 'Smile', likeCount: 0 };
    fetchMock.mockImplementationOnce(answer([hug, smile]));
    const { result } = renderHook(() => useResourceQuery(kindnesses), { wrapper });
    await waitFor(() => expect(result.current.data).toHaveLength(2));
    const [firstHug, firstSmile] = result.current.data ?? [];
    // Changes the object that the hook returned. The cache must still hold `Hug`.
    if (firstHug) firstHug.text = 'changed by a wrapper';
    // Reads the cached form directly, in which each item wraps its data in `resource`.
    expect(queryClient.readQuery({ query: kindnesses })).toMatchObject({
      response: [{ resource: hug }, { resource: smile }],
    });

    fetchMock.mockImplementationOnce(answer([{ ...hug, likeCount: 1 }, smile]));
    await act(() => result.current.refetch());
    expect(result.current.data).toEqual([{ ...hug, likeCount: 1 }, smile]);
    // `toBe` compares identity: only the hug changed, so the smile must be the same object as
    // before the refetch.
    expect(result.current.data?.[1]).toBe(firstSmile);
  });
});

describe('the query hooks', () => {
  const hug = { id: 17, text: 'Hug', likeCount: 1 };

  test('useResourceQuery returns the cached data together with a network error', async () => {
    fetchMock.mockImplementationOnce(answer([hug]));
    await queryClient.query({ query: kindnesses });
    const { result } = renderHook(
      () => useResourceQuery(kindnesses, { fetchPolicy: 'cache-and-network' }),
      { wrapper },
    );
    // The cached list shows at once, while the request is still running.
    expect(result.current).toMatchObject({ data: [hug], loading: true });
    await waitFor(() =>
      expect(result.current.error?.message).toBe('Network error: Failed to fetch'),
    );
    // The failed request ends the loading but leaves the cached data in place.
    expect(result.current).toMatchObject({ data: [hug], loading: false });

    // An empty array is a valid reply, so it replaces the list and clears the error.
    fetchMock.mockImplementation(answer([]));
    await act(() => result.current.refetch());
    expect(result.current).toMatchObject({ data: [], error: undefined });
  });

  test('useResourceQuery refetches after the page was hidden for longer than refetchOnVisibleMs', async () => {
    // Fakes only the visibility and the clock reading. Real timers keep running, which `waitFor`
    // relies on.
    const show = async (state: DocumentVisibilityState, now: number) => {
      vi.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
      vi.spyOn(Date, 'now').mockReturnValue(now);
      await act(async () => document.dispatchEvent(new Event('visibilitychange')));
    };
    fetchMock.mockImplementation(answer([hug]));
    const { result } = renderHook(
      () => useResourceQuery(kindnesses, { refetchOnVisibleMs: 1000 }),
      { wrapper },
    );
    await waitFor(() => expect(result.current.data).toEqual([hug]));

    // Hidden for 11,000 − 10,000 = 1000 ms, which is exactly the limit and not longer, so no
    // request follows.
    await show('hidden', 10_000);
    await show('visible', 11_000);
    expect(fetchMock).toHaveBeenCalledTimes(1);
    // Hidden for 21,001 − 20,000 = 1001 ms, just over the limit, so the list is fetched again.
    await show('hidden', 20_000);
    await show('visible', 21_001);
    expect(fetchMock).toHaveBeenCalledTimes(2);
  });

  test('useLazyResourceQuery resolves with the data, or with the error of a failed request', async () => {
    const { result } = renderHook(
      () => useLazyResourceQuery(kindness, { fetchPolicy: 'network-only' }),
      { wrapper },
    );
    const run = () => act(() => result.current[0]({ variables: { id: 17 } }));
    fetchMock.mockImplementationOnce(answer(hug));
    expect(await run()).toEqual({ data: hug });
    expect(result.current[1]).toEqual({ data: hug, loading: false });

    // Status 404 is not retried, so a single reply is enough. The promise resolves with the error
    // instead of rejecting.
    fetchMock.mockImplementationOnce(answer({ message: 'Gone' }, 404));
    expect(await run()).toMatchObject({ data: undefined, error: { message: 'Gone', status: 404 } });
  });

  test('useResourceMutation shows the optimistic response, and reverts it if the request fails', async () => {
    // `name` is also the key under which the optimistic response is given below.
    const likeMutation = resourceFactory.makeMutationDocument<Kindness>({
      type: 'Kindness',
      endpoint: 'feed',
      path: 'kindnesses/{args.id}/like',
      method: 'POST',
      name: 'KindnessLike',
    });
    fetchMock.mockImplementationOnce(answer([hug]));
    const { result } = renderHook(
      () => ({ list: useResourceQuery(kindnesses), like: useResourceMutation(likeMutation)[0] }),
      { wrapper },
    );
    await waitFor(() => expect(result.current.list.data).toEqual([hug]));
    const liked = { ...hug, likeCount: 2 };
    const like = () =>
      result.current.like({
        variables: { id: 17, input: { deviceId: 'd' } },
        optimisticResponse: { KindnessLike: normalizeResourceResponse(liked, 'Kindness') },
      });

    // Replaced once `fetch` is called, so the test decides when the request fails and can look at
    // the list before that.
    let refuse = () => {};
    fetchMock.mockImplementationOnce(
      () =>
        new Promise((resolve) => {
          refuse = () => resolve(new Response('{}', { status: 500 }));
        }),
    );
    let refused: Promise<void> | undefined;
    await act(async () => {
      // The expectation is attached before the request fails, so the rejection never goes
      // unhandled. It is awaited only after `refuse`.
      refused = expect(like()).rejects.toMatchObject({ status: 500 });
    });
    // The request is still open, so the like count of 2 comes from the optimistic response.
    await waitFor(() => expect(result.current.list.data).toEqual([liked]));
    await act(async () => {
      refuse();
      await refused;
    });
    // After the failure the list is back at a like count of 1, without a new request for it.
    await waitFor(() => expect(result.current.list.data).toEqual([hug]));

    // The server's count of 5 must replace the optimistic 2.
    fetchMock.mockImplementationOnce(answer({ ...hug, likeCount: 5 }));
    await act(like);
    await waitFor(() => expect(result.current.list.data).toEqual([{ ...hug, likeCount: 5 }]));
    // `id` goes into the path, and only `input` is sent as the body.
    expect(requests().at(-1)).toBe('POST https://feed.test/kindnesses/17/like {"deviceId":"d"}');
  });
});
