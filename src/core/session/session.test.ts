import { createMemoryHistory } from 'history';
import { beforeEach, expect, test, vi } from 'vitest';
import { appLogger } from '@/vocabulary';
import {
  authenticationReducer,
  selectUserProfile,
  selectVersionSupported,
  shellActions,
  shellSliceReducers,
} from '../appState';
import { deviceInfo } from '../native';
import { cachePersistor } from '../query';
import { performRequest } from '../requests';
import { configureStore } from '../store';
import { authSuccess } from './authActions';
import { profileSagas } from './profileSagas';
import { setProtectedRoutes } from './protectedRoutes';
import { selectIsAuthenticated } from './selectIsAuthenticated';
import { onSignOut } from './signOutEverywhere';

const now = new Date('2021-03-01T10:00:00.500Z');
const nowInSeconds = now.getTime() / 1000;

function tokenWith(claims: object): string {
  return `e30.${btoa(JSON.stringify(claims))}.signature`;
}

/** A store whose requests all get this answer. */
function startStore(body: object = {}, status = 200) {
  const fetch = vi
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json(body, { status }));
  const store = configureStore({
    history: createMemoryHistory(),
    slices: { authentication: authenticationReducer, ...shellSliceReducers },
    sagas: profileSagas,
  });
  return { ...store, fetch, overlay: () => store.getState().get('overlay').toJS() };
}

beforeEach(() => {
  window.history.replaceState(null, '', '/home');
  vi.spyOn(appLogger, 'error').mockReturnValue();
  vi.spyOn(appLogger, 'warn').mockReturnValue();
  vi.spyOn(appLogger, 'info').mockReturnValue();
});

test.each([
  { name: 'at its last instant', token: tokenWith({ exp: nowInSeconds }), isValid: true },
  { name: 'a millisecond later', token: tokenWith({ exp: nowInSeconds - 0.001 }), isValid: false },
  { name: 'without an end', token: tokenWith({}), isValid: true },
  { name: 'that is none', token: 'no token', isValid: false },
])('a token $name signs in: $isValid', ({ token, isValid }) => {
  vi.useFakeTimers({ now });
  const store = startStore();
  store.dispatch(authSuccess(token, 'access'));
  expect(selectIsAuthenticated()(store.getState())).toBe(isValid);
  store.dispatch({ type: 'app/Authentication/AUTH_LOGOUT' });
  expect(selectIsAuthenticated()(store.getState())).toBe(false);
  vi.useRealTimers();
});

test('the newest profile fetch answers those before it too, once somebody signs in', async () => {
  const profile = { userId: 'u1' };
  const store = startStore(profile);
  const ask = () =>
    new Promise((resolve, reject) => store.dispatch(shellActions.fetchProfile(resolve, reject)));
  const asked = [ask(), ask()];
  expect(store.fetch).not.toHaveBeenCalled();
  store.dispatch(authSuccess(tokenWith({}), 'access'));

  expect(await Promise.all(asked)).toEqual([profile, profile]);
  expect(selectUserProfile()(store.getState())).toEqual(profile);
  expect(store.overlay().loading).toBe(false);
});

test.each([
  { status: 401, error: false },
  { status: 500, error: { status: 500 } },
])('a profile fetch answered with $status releases its caller', async ({ status, error }) => {
  const store = startStore({}, status);
  store.dispatch(authSuccess(tokenWith({}), 'access'));
  const reason = await new Promise((_, reject) =>
    store.dispatch(shellActions.fetchProfile(undefined, reject)),
  ).catch((reason) => reason);

  expect(reason).toMatchObject({ status });
  expect(store.overlay()).toMatchObject({ loading: false, error });
});

test.each([
  { appVersion: '2.3.1 (45)', version: '2.3.1' },
  { appVersion: '1.0.0.7', version: '1.0.0' },
  { appVersion: '12', version: '12' },
])('$appVersion is checked as $version', async ({ appVersion, version }) => {
  const device = { ...deviceInfo.info, appVersion, platform: 'ios' };
  vi.spyOn(deviceInfo.Device, 'getInfo').mockResolvedValue(device);
  const store = startStore({ supported: false });
  store.dispatch(shellActions.checkAppVersion('rudir19ev'));

  await vi.waitFor(() => expect(selectVersionSupported()(store.getState())).toBe(false));
  const address = `/api/v1/version/supported?appName=rudir19ev&platform=ios&version=${version}`;
  expect(store.fetch).toHaveBeenCalledWith(address, { method: 'GET' });
});

test('a refused request ends the session only on a page behind the sign-in', async () => {
  const purged = vi.spyOn(cachePersistor, 'purge').mockResolvedValue();
  const left = vi.spyOn(window.location, 'assign').mockReturnValue();
  const cleanUp = vi.fn().mockRejectedValue(new Error('no reminders here'));
  onSignOut(cleanUp);
  localStorage.setItem('id_token', 'secret');
  sessionStorage.setItem('answer', 'yes');
  setProtectedRoutes([{ path: '/records', requireAuth: true }, { path: '*' }]);
  const { runSaga } = startStore({}, 401);
  const ask = () =>
    runSaga(performRequest, 'v1/task', { method: 'GET', endpoint: 'v1/task' }).toPromise();

  expect(await ask()).toMatchObject({ error: { status: 401 } });
  expect(localStorage.getItem('id_token')).toBe('secret');

  window.history.replaceState(null, '', '/records/7?tab=1#top');
  expect(await ask()).toEqual({});
  await vi.waitFor(() => expect(left).toHaveBeenCalledOnce());
  expect(left).toHaveBeenCalledWith(
    `${window.location.origin}/login?redirect=%2Frecords%2F7%3Ftab%3D1`,
  );
  expect([localStorage.getItem('id_token'), sessionStorage.length]).toEqual([null, 0]);
  expect(cleanUp).toHaveBeenCalledBefore(purged);
});
