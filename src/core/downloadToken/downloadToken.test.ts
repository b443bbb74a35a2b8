import { createMemoryHistory } from 'history';
import type { UnknownAction } from 'redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { authenticationReducer, shellActions, shellSliceReducers } from '../appState';
import { watchNamedApiRequests } from '../requests';
import { authSuccess } from '../session';
import { configureStore } from '../store';
import {
  downloadTokenReducer,
  downloadTokenSagas,
  selectDownloadToken,
  updateDownloadToken,
} from '.';

const jwt = (claims: object) => `e30.${btoa(JSON.stringify(claims))}.`;
const hour = 60 * 60 * 1000;

beforeEach(() => void vi.useFakeTimers({ now: 0 }));
afterEach(() => void vi.useRealTimers());

function start(token: string) {
  const fetch = vi.fn(async () => ({ ok: true, status: 200, json: async () => ({ token }) }));
  vi.stubGlobal('fetch', fetch);
  const store = configureStore({
    history: createMemoryHistory(),
    slices: {
      authentication: authenticationReducer,
      'app/Token/download': downloadTokenReducer,
      ...shellSliceReducers,
    },
    sagas: [watchNamedApiRequests, ...downloadTokenSagas],
  });
  const dispatch = (action: UnknownAction) => {
    store.dispatch(action);
    return vi.advanceTimersByTimeAsync(0);
  };
  return { store, fetch, dispatch };
}

test('the download token is fetched after a sign-in and then every four hours, and removed at a sign-out', async () => {
  const { store, fetch, dispatch } = start('download');
  await vi.advanceTimersByTimeAsync(8 * hour);
  expect(fetch).not.toHaveBeenCalled();

  await dispatch(authSuccess(jwt({}), ''));
  expect(fetch).toHaveBeenCalledOnce();
  expect(selectDownloadToken()(store.getState())).toBe('download');

  await vi.advanceTimersByTimeAsync(10 * hour);
  expect(fetch).toHaveBeenCalledTimes(3);
  await dispatch(shellActions.userSignedOut());
  expect(selectDownloadToken()(store.getState())).toBeUndefined();
});

test.each([
  { name: 'a fresh one with 301 seconds left', token: jwt({ exp: 301 }), fetches: 1 },
  { name: 'a stale one with 300 seconds left', token: jwt({ exp: 300 }), fetches: 2 },
  { name: 'a stale one without an expiry', token: jwt({}), fetches: 2 },
  { name: 'a malformed one', token: 'broken', fetches: 2 },
])('updateDownloadToken renews only a stale token (given $name)', async ({ token, fetches }) => {
  const { fetch, dispatch } = start(token);
  await dispatch(authSuccess(jwt({}), ''));
  await dispatch(updateDownloadToken());
  expect(fetch).toHaveBeenCalledTimes(fetches);
});
