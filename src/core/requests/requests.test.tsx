/*
 * Tests the path of a request from a dispatched action or the `useRequests` hook, through the
 * sagas, to the reducers. `fetch` is mocked so that each response stays pending until the test
 * sends it, which lets a test choose the order of the answers. The last test calls
 * `entitiesReducer` directly, without a store.
 */
import { act, renderHook } from '@testing-library/react';
import { createMemoryHistory } from 'history';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { Middleware } from 'redux';
import { expect, test, vi } from 'vitest';
import { appLogger } from '@/vocabulary';
import { authenticationReducer } from '../appState';
import { configureStore } from '../store';
import { createApiReducer } from './createApiReducer';
import { entitiesReducer } from './entitiesReducer';
import { apiRequest, type NamedRequestEvent } from './namedRequestActions';
import { requestSuccess } from './requestActions';
import type { RequestDescription } from './requestDescription';
import { requestsReducer } from './requestsReducer';
import { useRequests } from './useRequests';
import { watchNamedApiRequests } from './watchNamedApiRequests';
import { watchRequests } from './watchRequests';

const get = (endpoint: string): RequestDescription => ({ method: 'GET', endpoint });

/** Mocks `fetch`. The returned function responds to a pending request. */
function openConnection() {
  // Holds the `resolve` function of each pending request by its endpoint, without the `/api/` that
  // relative endpoints get.
  const waiting = new Map<string, (response: Response) => void>();
  vi.spyOn(globalThis, 'fetch').mockImplementation(
    (url) => new Promise((resolve) => waiting.set(String(url).replace('/api/', ''), resolve)),
  );
  // The async `act` lets the sagas and React handle the response before the test goes on. An
  // endpoint that was not requested is ignored silently.
  return (endpoint: string, body: unknown, status = 200) =>
    act(async () => waiting.get(endpoint)?.(Response.json(body, { status })));
}

/**
 * Runs both watchers, so the same store serves requests by id and by name.
 */
function startStore(...middleware: Middleware[]) {
  return configureStore({
    history: createMemoryHistory(),
    slices: {
      authentication: authenticationReducer,
      'app/api': requestsReducer,
      entities: entitiesReducer,
    },
    sagas: [watchRequests, watchNamedApiRequests],
    middleware,
  });
}

function openScreen() {
  const store = startStore();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result, unmount } = renderHook(() => useRequests(), { wrapper });
  // `requests` is a function because `result.current` changes with each render; a stored value
  // would go stale.
  return { store, unmount, requests: () => result.current };
}

test('useRequests drops the response to a request that a newer one with the same key has replaced', async () => {
  const warned = vi.spyOn(appLogger, 'warn').mockReturnValue();
  const answer = openConnection();
  const { store, requests, unmount } = openScreen();
  const settled = vi.fn();

  // Both requests use the key `user`, so the second replaces the first while that one is still
  // pending.
  act(() => {
    requests().requestAsync('user', get('old?email=person')).then(settled, settled);
    requests().request('user', get('new'));
  });
  expect(requests()).toMatchObject({ loadingMap: { user: true }, anyLoading: true });
  // The replaced request is answered first, and its response must not show up under `user`.
  await answer('old?email=person', 'old');
  await answer('new', 'new');

  expect(requests()).toMatchObject({ responses: { user: 'new' }, anyLoading: false });
  // The promise of a replaced request neither resolves nor rejects.
  expect(settled).not.toHaveBeenCalled();
  // The warning names the endpoint without its query, so `old?email=person` is logged as `old`.
  expect(warned.mock.calls).toEqual([['Request cancelled: old']]);

  unmount();
  // Unmounting removes the entry of `user` and leaves only the totals. `toEqual` ignores
  // `anyError`, which is undefined.
  expect(store.getState().get('app/api').toJS()).toEqual({ anyLoading: false });
});

test('requestAsync resolves with the response or rejects with the error, and anyError returns the error', async () => {
  const answer = openConnection();
  const { requests } = openScreen();
  const settled: unknown[] = [];
  act(() => {
    requests()
      .requestAsync('good', get('good'))
      .then((data) => settled.push(data));
    requests()
      .requestAsync('bad', get('bad'))
      .catch((error) => settled.push(error.status));
    requests().request('empty', get('empty'));
  });
  await answer('good', { id: 1 });
  await answer('bad', { message: 'Gone' }, 410);
  // A JSON body of `null` is a successful response too, and must not count as an error.
  await answer('empty', null);

  expect(settled).toEqual([{ id: 1 }, 410]);
  expect(requests().anyError).toMatchObject({ status: 410, message: 'Gone' });
  // The only failed request is `bad`, so nothing remains once it is excluded.
  expect(requests().anyErrorExcept(['bad'])).toBeUndefined();
  expect(requests().responses).toEqual({ good: { id: 1 }, bad: null, empty: null });
});

test('a named request calls its success handler before it dispatches the result', async () => {
  const answer = openConnection();
  const told: unknown[] = [];
  const reduce = createApiReducer('docs/');
  // An undefined state makes the reducer start from its empty map.
  let requests = reduce(undefined, { type: 'APP/API/CLEAR', name: 'docs/' });
  // This middleware feeds the reducer by hand and records the `meta` of the success action. The
  // handler writes to the same array, so the array shows which came first.
  const store = startStore(() => (next) => (action) => {
    const event = action as NamedRequestEvent;
    requests = reduce(requests, event);
    if (event.type === 'APP/API/REQUEST_SUCCESS') told.push(event.meta);
    return next(action);
  });

  const success = {
    handler: (data: unknown) => told.push(data),
    meta: (data: unknown) => ({ read: data }),
  };
  store.dispatch(apiRequest('docs/read', get('one'), { success }));
  // Its name lacks the prefix `docs/`, so it must not appear in the map or set `anyLoading`,
  // although it stays pending.
  store.dispatch(apiRequest('other/read', get('two')));
  await answer('one', 'text');

  expect(told).toEqual(['text', { read: 'text' }]);
  expect(requests.toJS()).toEqual({
    'docs/read': { loading: false, error: null, response: 'text' },
    anyLoading: false,
  });
});

test('entitiesReducer stores the resources of search responses by type and id', () => {
  const patient = { resourceType: 'Patient', id: 'p1' };
  const task = { resourceType: 'Task', id: 't1' };
  // Four resources must be left out: `q1` and `o1` because their types are not among the searched
  // ones, the second task because it has no id, and `Task/t2/_history/1` because its reference
  // names a version. `d1` has no `resourceType` and takes its type from the key `Practitioner`.
  const found = entitiesReducer(
    undefined,
    requestSuccess('1', get(''), {
      results: [patient, { resourceType: 'Questionnaire', id: 'q1' }, { resourceType: 'Task' }],
      includes: { 'Task/t1': task, 'Task/t2/_history/1': task },
      reverseIncludes: { Practitioner: [{ id: 'd1' }], Observation: [{ id: 'o1' }] },
    }),
  );
  // A response without `results` is stored as a single resource of whatever type, so this
  // questionnaire is kept while `q1` was not.
  const all = entitiesReducer(
    found,
    requestSuccess('2', get(''), { resourceType: 'Questionnaire', id: 'q2' }),
  );
  expect(all.toJS()).toEqual({
    Patient: { byId: { p1: patient } },
    Task: { byId: { t1: task } },
    Practitioner: { byId: { d1: { id: 'd1' } } },
    Questionnaire: { byId: { q2: { resourceType: 'Questionnaire', id: 'q2' } } },
  });
});
