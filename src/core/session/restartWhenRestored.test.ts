/*
 * Checks when a page restored from the back/forward cache reloads itself. Each case loads a store
 * for the first user, registers the listener, changes local storage as another tab would, and then
 * calls the captured `pageshow` handler by hand. The storage must change after
 * `restartWhenRestored` has run, because that call reads the sign-out mark it later compares with.
 */
import { createMemoryHistory } from 'history';
import { beforeEach, expect, test, vi } from 'vitest';
import {
  authenticationReducer,
  selectAuthToken,
  selectUserProfile,
  shellActions,
  shellSliceReducers,
} from '../appState';
import { cachePersistor } from '../query';
import { configureStore } from '../store';
import { restartWhenRestored } from './restartWhenRestored';
import { clearUserData } from './signOutEverywhere';

/**
 * A different `exp` gives a different token for the same account, which must not cause a reload.
 */
const tokenOf = (sub: string, exp = 0) => `e30.${btoa(JSON.stringify({ sub, exp }))}.signature`;
const signIn = (token: string) => localStorage.setItem('id_token', token);

beforeEach(() => {
  localStorage.clear();
  vi.spyOn(cachePersistor, 'purge').mockResolvedValue();
});

// Each row names what happens in another tab before the back/forward cache restores this page.
test.each([
  { name: 'no change', restarts: false },
  { name: 'a sign-in to the same account', next: tokenOf('kim', 9), restarts: false },
  { name: 'a sign-out', signsOut: true, restarts: true },
  { name: 'a sign-out and a sign-in', signsOut: true, next: tokenOf('kim'), restarts: true },
  { name: 'the sign-in of a visitor', first: null, next: tokenOf('lee'), restarts: true },
])('restartWhenRestored reloads the page after $name in another tab: $restarts', async (row) => {
  // The default replaces undefined but not null, so `first: null` stands for a page loaded while
  // nobody was signed in.
  const { first = tokenOf('kim'), next, signsOut, restarts } = row;
  if (first) signIn(first);
  const store = configureStore({
    history: createMemoryHistory(),
    slices: { authentication: authenticationReducer, ...shellSliceReducers },
    sagas: [],
  });
  store.dispatch(shellActions.profileFetched({ email: 'kim@velmora.example' }));
  const stop = vi.spyOn(cachePersistor, 'stop').mockResolvedValue();
  const reload = vi.spyOn(window.location, 'reload').mockReturnValue();
  // The spy starts after the store is set up, and the last recorded call supplies the `pageshow`
  // handler.
  const listen = vi.spyOn(window, 'addEventListener');
  restartWhenRestored(store);
  const onPageShow = listen.mock.lastCall?.[1] as EventListener;
  const show = (persisted: boolean) => onPageShow({ persisted } as PageTransitionEvent);

  // The sign-out comes first, because it would remove the new token. When the same account signs
  // in again, the ids are equal and the changed mark alone reveals the sign-out.
  if (signsOut) await clearUserData();
  if (next) signIn(next);
  // An ordinary page load also fires `pageshow`, but with `persisted` false, and must not reload.
  show(false);
  expect(reload).not.toHaveBeenCalled();
  show(true);

  expect(reload).toHaveBeenCalledTimes(restarts ? 1 : 0);
  expect(stop).toHaveBeenCalledTimes(restarts ? 1 : 0);
  // After a restart the old token and profile are gone from memory too. Otherwise the store keeps
  // the token it started with, even if storage holds a newer one.
  expect(selectAuthToken()(store.getState())).toBe(restarts ? false : first);
  expect(selectUserProfile()(store.getState()).email).toBe(
    restarts ? undefined : 'kim@velmora.example',
  );
});
