/*
 * Checks how a session starts, is kept alive and ends, by running the sagas in a store whose
 * `fetch` is mocked. A test typically starts a store, dispatches actions, and then reads the state
 * through selectors or looks at the requests that `fetch` received. Storage, the page's path, the
 * protected routes and `runtimeConfig.settings` are shared by the whole file, so a test whose
 * outcome depends on the route sets the routes and the path itself. Tests of repeated or timed
 * work use fake timers and must advance them before they look at the result.
 */
import { createMemoryHistory } from 'history';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { delay } from '@/fhir';
import { playNativeShell } from '@/testing/nativeShellDouble';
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
import { runtimeConfig } from '../settings';
import { configureStore } from '../store';
import { authSuccess, logout } from './authActions';
import { profileSagas } from './profileSagas';
import { setProtectedRoutes } from './protectedRoutes';
import { selectIsAuthenticated } from './selectIsAuthenticated';
import { sessionSagas } from './sessionSagas';
import { clearUserData, onSignOut, signOutEverywhere } from './signOutEverywhere';

/**
 * The half second matters. The time is 1614592800.5 in seconds, so a check that rounded it down
 * would still accept the token that expired 0.001 s earlier, at 1614592800.499.
 */
const now = new Date('2021-03-01T10:00:00.500Z');
const nowInSeconds = now.getTime() / 1000;

/**
 * `jwtDecode` reads the claims from the middle part and does not verify the signature, so any text
 * will do as the third part.
 */
function tokenWith(claims: object): string {
  return `e30.${btoa(JSON.stringify(claims))}.signature`;
}

/**
 * `searchParams` decodes the value once, so a path that is encoded again inside `returnTo` stays
 * encoded in the result. The result is null if the URL has no such parameter.
 */
const returnToOf = (logoutUrl: unknown) => new URL(String(logoutUrl)).searchParams.get('returnTo');

/** Starts a store, and mocks `fetch` to respond to every request with this body and status. */
function startStore(body: object = {}, status = 200, sagas = profileSagas) {
  // Each call needs a new `Response`, because a body can be read only once and several tests send
  // more than one request.
  const fetch = vi
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json(body, { status }));
  const store = configureStore({
    history: createMemoryHistory(),
    slices: { authentication: authenticationReducer, ...shellSliceReducers },
    sagas,
  });
  // `overlay` is a function so that each call reads the current state. `toJS` gives plain objects,
  // which the matchers can compare.
  return { ...store, fetch, overlay: () => store.getState().get('overlay').toJS() };
}

// This also runs after a failed test, so that neither a native shell nor a fake clock carries over
// into the next one.
afterEach(() => {
  globalThis.nativeShell?.remove();
  vi.useRealTimers();
});

beforeEach(() => {
  // Changes the shared settings object in place, because the modules under test hold a reference
  // to that same object.
  Object.assign(runtimeConfig.settings, {
    APP_ID: 'app.id',
    AUTH0_DOMAIN: 'id.test',
    AUTH0_CLIENT: 'client',
  });
  // Starts each test outside `/records`, the path that some tests protect, whatever path the
  // previous test left behind.
  window.history.replaceState(null, '', '/home');
  vi.spyOn(appLogger, 'error').mockReturnValue();
  vi.spyOn(appLogger, 'warn').mockReturnValue();
  vi.spyOn(appLogger, 'info').mockReturnValue();
});

test.each([
  { name: 'at its expiry', token: tokenWith({ exp: nowInSeconds }), isValid: true },
  { name: 'after its expiry', token: tokenWith({ exp: nowInSeconds - 0.001 }), isValid: false },
  { name: 'without an expiry', token: tokenWith({}), isValid: true },
  { name: 'that is malformed', token: 'no token', isValid: false },
])('selectIsAuthenticated returns $isValid for a token $name', ({ token, isValid }) => {
  vi.useFakeTimers({ now });
  const store = startStore();
  store.dispatch(authSuccess(token, 'access'));
  expect(selectIsAuthenticated()(store.getState())).toBe(isValid);
  // This store runs the profile sagas without `handleLogout`, so the action changes the state but
  // does not make the page leave.
  store.dispatch({ type: 'app/Authentication/AUTH_LOGOUT' });
  expect(selectIsAuthenticated()(store.getState())).toBe(false);
});

test('profile fetches from before a sign-in all resolve after the sign-in', async () => {
  const profile = { userId: 'u1' };
  const store = startStore(profile);
  const ask = () =>
    new Promise((resolve, reject) => store.dispatch(shellActions.fetchProfile(resolve, reject)));
  // Both requests are made without a token and have to wait. Each caller has its own callbacks, so
  // the second request must not displace those of the first.
  const asked = [ask(), ask()];
  expect(store.fetch).not.toHaveBeenCalled();
  store.dispatch(authSuccess(tokenWith({}), 'access'));

  expect(await Promise.all(asked)).toEqual([profile, profile]);
  expect(selectUserProfile()(store.getState())).toEqual(profile);
  expect(store.overlay().loading).toBe(false);
});

// A 401 leaves the overlay's `error` at false, while a 500 is reported there. In both cases the
// loading state ends and the caller is told.
test.each([
  { status: 401, error: false },
  { status: 500, error: { status: 500 } },
])('a profile fetch with status $status calls its reject callback', async ({ status, error }) => {
  const store = startStore({}, status);
  store.dispatch(authSuccess(tokenWith({}), 'access'));
  // The `catch` turns the rejection into a value to inspect. If the reject callback were not
  // called, the promise would stay pending and the test would time out.
  const reason = await new Promise((_, reject) =>
    store.dispatch(shellActions.fetchProfile(undefined, reject)),
  ).catch((reason) => reason);

  expect(reason).toMatchObject({ status });
  expect(store.overlay()).toMatchObject({ loading: false, error });
});

// The version sent has at most three numbers: the build number in brackets and a fourth number are
// dropped, and "12" is not padded to "12.0.0".
test.each([
  { appVersion: '2.3.1 (45)', version: '2.3.1' },
  { appVersion: '1.0.0.7', version: '1.0.0' },
  { appVersion: '12', version: '12' },
])('checkAppVersion sends the version $appVersion as $version', async ({ appVersion, version }) => {
  const device = { ...deviceInfo.info, appVersion, platform: 'ios' };
  vi.spyOn(deviceInfo.Device, 'getInfo').mockResolvedValue(device);
  const store = startStore({ supported: false });
  store.dispatch(shellActions.checkAppVersion('rudir19ev'));

  await vi.waitFor(() => expect(selectVersionSupported()(store.getState())).toBe(false));
  const address = `/api/v1/version/supported?appName=rudir19ev&platform=ios&version=${version}`;
  expect(store.fetch).toHaveBeenCalledWith(address, {
    method: 'GET',
    signal: expect.any(AbortSignal),
  });
});

test('a response with status 401 ends the session only on a route that requires a sign-in', async () => {
  const purged = vi.spyOn(cachePersistor, 'purge').mockResolvedValue();
  const left = vi.spyOn(window.location, 'assign').mockReturnValue();
  // A clean-up that rejects shows that one failing part is logged and does not stop the rest of
  // the sign-out.
  const cleanUp = vi.fn().mockRejectedValue(new Error('no reminders here'));
  onSignOut(cleanUp);
  localStorage.setItem('id_token', 'secret');
  sessionStorage.setItem('answer', 'yes');
  setProtectedRoutes([{ path: '/records', requireAuth: true }, { path: '*' }]);
  const { runSaga } = startStore({}, 401);
  const ask = () =>
    runSaga(performRequest, 'v1/task', { method: 'GET', endpoint: 'v1/task' }).toPromise();

  // `/home` matches just the `*` route, which does not require a sign-in, so the caller receives
  // the error and the stored token stays.
  expect(await ask()).toMatchObject({ error: { status: 401 } });
  expect(localStorage.getItem('id_token')).toBe('secret');

  window.history.replaceState(null, '', '/records/7?tab=1#top');
  // On the protected route, the caller gets an empty result without an error, because the sign-out
  // takes over from here.
  expect(await ask()).toEqual({});
  // The default limit of `waitFor` is one second, but a single clean-up may take up to three
  // before the page is left.
  await vi.waitFor(() => expect(left).toHaveBeenCalledOnce(), 10_000);
  // The path and the query survive the sign-in as `redirect`, whereas the hash `#top` is dropped.
  expect(returnToOf(left.mock.lastCall?.[0])).toBe(
    `${window.location.origin}/login?redirect=%2Frecords%2F7%3Ftab%3D1`,
  );
  expect([localStorage.getItem('id_token'), sessionStorage.getItem('answer')]).toEqual([
    null,
    null,
  ]);
  // `clearUserData` starts the registered clean-ups before the purge, in the order of its array.
  expect(cleanUp).toHaveBeenCalledBefore(purged);
});

// On iOS, the identity service itself returns to the app's login URL, so nothing else is opened.
// On Android, it gets no `returnTo`, and a second call opens the app's URL.
test.each([
  { platform: 'ios', returnTo: 'app.id://login', thenOpens: [] },
  { platform: 'android', returnTo: null, thenOpens: ['app.id:/'] },
] as const)(
  'a sign-out on $platform reaches the identity service even if the cache purge fails',
  async (row) => {
    vi.spyOn(cachePersistor, 'purge').mockRejectedValue(new Error('storage is gone'));
    vi.spyOn(deviceInfo.Device, 'getInfo').mockResolvedValue({
      ...deviceInfo.info,
      platform: row.platform,
    });
    const left = vi.spyOn(window.location, 'assign').mockReturnValue();
    const { calls } = playNativeShell({ platform: row.platform });

    await signOutEverywhere('app.id:/');
    // The calls are in the order in which they were made, so the first URL is the logout and the
    // rest were opened after it.
    const [logoutUrl, ...others] = calls
      .filter(({ plugin }) => plugin === 'Browser')
      .map(({ options }) => (options as { url: string }).url);
    expect(logoutUrl).toMatch(/^https:\/\/id.test\/v2\/logout\?/);
    expect([returnToOf(logoutUrl), others]).toEqual([row.returnTo, row.thenOpens]);
    expect(left).toHaveBeenCalledExactlyOnceWith('/');
  },
);

test('a sign-out restarts the other tabs even if the page closes during the clean-up', async () => {
  vi.useFakeTimers();
  // A purge that never settles holds `clearUserData` at its wait, where the `pagehide` listener is
  // still registered.
  vi.spyOn(cachePersistor, 'purge').mockReturnValue(new Promise(() => undefined));
  // A channel does not receive its own messages, but another channel object with the same name
  // does, even in the same page. This one plays the other tab.
  const otherTab = new BroadcastChannel('session');
  onTestFinished(() => otherTab.close());
  const message = new Promise((resolve) => otherTab.addEventListener('message', resolve));
  // Not awaited, because it cannot finish here. The listener is registered before the first wait,
  // so the event can follow at once.
  void clearUserData();
  window.dispatchEvent(new Event('pagehide'));
  expect(await message).toMatchObject({ data: 'signedOut' });
});

test('an expired token ends the session only on a route that requires a sign-in', async () => {
  vi.useFakeTimers({ now });
  setProtectedRoutes([{ path: '/records', requireAuth: true }]);
  // Picks the saga by its position, so a change to the order of `sessionSagas` has to be repeated
  // here.
  const [, pollSessionExpiry] = sessionSagas;
  const store = startStore({}, 200, pollSessionExpiry && [pollSessionExpiry]);
  const token = tokenWith({ exp: nowInSeconds + 90 });
  store.dispatch(authSuccess(token, 'access'));

  // The token expires after 90 s, so the polls at 120 s and 180 s find it invalid, but `/home`
  // does not require a sign-in. The next poll, at 240 s, sees the protected path.
  await vi.advanceTimersByTimeAsync(180_000);
  expect(store.getState().get('authentication').get('token')).toBe(token);
  window.history.replaceState(null, '', '/records/7');
  await vi.advanceTimersByTimeAsync(60_000);
  expect(store.getState().get('authentication').get('token')).toBe(false);
});

test('a logout unregisters the device with the stored token before it leaves the page', async () => {
  vi.spyOn(cachePersistor, 'purge').mockResolvedValue();
  vi.spyOn(deviceInfo.Device, 'getInfo').mockResolvedValue({ ...deviceInfo.info, model: 'A/1' });
  const left = vi.spyOn(window.location, 'assign').mockReturnValue();
  // The store never receives a token in this test, so the `Bearer secret` header expected below
  // can only come from local storage.
  localStorage.setItem('id_token', 'secret');
  localStorage.setItem('deviceToken', 'push');
  const store = startStore({}, 200, sessionSagas);
  // Supplies the user id without a fetch. Its `|` and the slash in the model show that both are
  // encoded in the request's path.
  store.dispatch(shellActions.profileFetched({ userId: 'auth0|7' }));
  store.dispatch(logout(false, 'Bye'));

  await vi.waitFor(() => expect(left).toHaveBeenCalledOnce(), 10_000);
  expect(store.fetch).toHaveBeenCalledExactlyOnceWith('/api/v1/device/A%2F1/byUser/auth0%7C7', {
    method: 'DELETE',
    headers: { Authorization: 'Bearer secret' },
    signal: expect.any(AbortSignal),
  });
  // The URL says just that there was an error; the text "Bye" is not part of it. As the first
  // argument of `logout` is false, there is no `redirect` either.
  expect(returnToOf(left.mock.lastCall?.[0])).toBe(`${window.location.origin}/login?error=error`);
  expect(localStorage.getItem('deviceToken')).toBeNull();
});

// These replies arrive with status 200, so it is their shape that must be rejected. The whole
// reply is then discarded, and the profile stays empty.
test.each([
  { reply: [] },
  { reply: {} },
  { reply: { message: 'Maintenance', userId: null } },
  { reply: { email: {} } },
  { reply: { profiles: [null] } },
  { reply: { organizations: [{ reference: {} }] } },
])('the profile response $reply is treated as an error', async ({ reply }) => {
  const store = startStore(reply);
  store.dispatch(authSuccess(tokenWith({}), 'access'));
  await vi.waitFor(() => expect(store.overlay().isProfileError).toBe(true));
  expect(selectUserProfile()(store.getState())).toEqual({});
});

// Here a fault costs one organisation's entry, not the whole profile. Roles must be a list, and a
// single null in it, as in `c`, removes that organisation's list.
test('the profile leaves out the preferences and roles of an organisation that are faulty', async () => {
  const store = startStore({
    organizationPreferences: { a: null, b: { orgName: 'B' } },
    orgWorkflowRoles: { a: {}, b: [{ id: 'clerk' }], c: [null] },
  });
  store.dispatch(authSuccess(tokenWith({}), 'access'));
  await vi.waitFor(() =>
    expect(selectUserProfile()(store.getState())).toEqual({
      organizationPreferences: { b: { orgName: 'B' } },
      orgWorkflowRoles: { b: [{ id: 'clerk' }] },
    }),
  );
});

test('a failed profile fetch is repeated, ever more rarely, until the profile arrives', async () => {
  vi.useFakeTimers({ now });
  const store = startStore({}, 500);
  const fetchesAfter = async (seconds: number) => {
    await vi.advanceTimersByTimeAsync(seconds * 1000);
    // `splice(0)` empties the list of calls as it counts them, so each result covers just the
    // interval since the previous count.
    return store.fetch.mock.calls.splice(0).length;
  };
  store.dispatch(authSuccess(tokenWith({}), 'access'));
  expect(await fetchesAfter(1)).toBe(1);
  const { error } = store.overlay();
  expect(await fetchesAfter(60)).toBe(3);
  // Fewer than 20 fetches in an hour means that the pauses have grown to about three minutes or
  // more on average.
  expect(await fetchesAfter(3600)).toBeLessThan(20);
  expect(store.overlay().error).toEqual(error);

  // When the device is online again, the profile is fetched at once, and only once.
  store.dispatch(shellActions.setNetworkStatus(false));
  // The reply must change before the device goes online, because that event triggers the fetch at
  // once.
  store.fetch.mockImplementation(async () => Response.json({ userId: 'u1' }));
  store.dispatch(shellActions.setNetworkStatus(true));
  expect(await fetchesAfter(1)).toBe(1);
  expect(selectUserProfile()(store.getState())).toEqual({ userId: 'u1' });
  expect(await fetchesAfter(3600)).toBe(0);
});

test('a sign-out ends repeated profile fetches and ignores a response that arrives later', async () => {
  vi.useFakeTimers({ now });
  const store = startStore({}, 500);
  store.dispatch(authSuccess(tokenWith({}), 'access'));
  await vi.advanceTimersByTimeAsync(1000);
  store.fetch.mockClear().mockImplementation(async () => {
    await delay(1000);
    return Response.json({ userId: 'u1' });
  });
  // The sign-out has to fall between the repeated request and its reply one second later, so this
  // time depends on the pause before the first repeat.
  await vi.advanceTimersByTimeAsync(4500);
  store.dispatch({ type: 'app/Authentication/AUTH_LOGOUT' });
  // An hour is enough for the late reply to arrive and for further repeats to show up if they were
  // still running.
  await vi.advanceTimersByTimeAsync(3_600_000);

  expect(store.fetch).toHaveBeenCalledOnce();
  expect(selectUserProfile()(store.getState())).toEqual({});
});
