/*
 * Tests the sign-in from the address of the login screen to the route where the user ends. The
 * first tests call readLoginQuery directly; the later ones render a route against a test backend,
 * and several of them come back with tokens through returnWith and wait for its destination.
 * Replies of the backend are changed through faults, before the render or, for a retry, between
 * two attempts.
 */
import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, onTestFinished, test, vi } from 'vitest';
import * as identity from '@/core/identity';
import { runtimeConfig } from '@/core/settings';
import { renderRoute, type TestBackend } from '@/testing';
import { type AuthenticationState, saveAuthenticationState } from './authenticationState';
import { readLoginQuery } from './loginQuery';
import { nativeHandOffUrl } from './nativeHandOff';
import { arePendingConsentsStored } from './pendingConsents';

const patiently = { timeout: 15_000 };

// An undefined detour means that no other screen opens first. The expected addresses list their
// parameters sorted by name and add originalSignUpType to the two sign-ups, so a different order
// fails the comparison too.
test.each([
  ['?type=login', undefined],
  ['?type=signupHealthProfile', undefined],
  ['?type=signupOmv', '/registration/consent?originalSignUpType=signupOmv&type=signupOmv'],
  [
    '?type=signupOrganization&termsConsent=true',
    '/registration/consent?originalSignUpType=signupOrganization&termsConsent=true&type=signupOrganization',
  ],
  ['?type=mobile&email=a%40b.example', '/resetpassword?email=a%40b.example&type=mobile'],
])('readLoginQuery for "%s" returns %s as the screen to open first', (search, detour) => {
  expect(readLoginQuery(search).detour).toBe(detour);
});

test('a user who switches from a sign-up to the login can return to that type of sign-up', () => {
  const { loginUrl } = readLoginQuery('?type=signupOrganization');
  expect(readLoginQuery(loginUrl.slice('/login'.length)).signUpUrl).toBe(
    '/login?originalSignUpType=signupOrganization&type=signupOrganization',
  );
});

test('readLoginQuery finds an e-mail address inside the redirect URL', () => {
  // The whole string parses as a single redirect parameter, with the address behind its inner
  // question marks, so a plain look-up of an email parameter would find nothing.
  const query = readLoginQuery('?redirect=/a?from=/b?email=kim@b.example');
  expect(query.authenticationState.email).toBe('kim@b.example');
});

/** Opens the sign-in screen with the tokens of a sample account, as the native sign-in does. */
async function returnWith(state: AuthenticationState, prepare?: (backend: TestBackend) => void) {
  const view = await renderRoute('/login', { prepare });
  await screen.findByText('Login to your account');
  const tokens = { idToken: view.backend.token('newcomer@velmora.example'), accessToken: 'a' };
  // The state is saved first, and its key travels with the tokens in the address, which ties this
  // return to that state.
  act(() => view.history.push(nativeHandOffUrl(tokens, saveAuthenticationState(state).state)));

  const destination = new Promise<string>((resolve) =>
    view.history.listen(({ location: { pathname, search } }) => {
      // The first route outside /login settles the promise; later ones no longer change it.
      if (pathname !== '/login') resolve(pathname + search);
    }),
  );
  // Inside an object the promise can stay pending. Returned bare, it would be awaited together
  // with returnWith, and a test could not act before the destination is reached.
  return { ...view, destination };
}

// The rows pin the priorities: a token wins over a redirect, and a redirect that leads back to
// /login or to another host gives way to /home. Values placed in an address are encoded, so a/b
// becomes a%2Fb.
test.each([
  { state: { redirect: '/menu?from=/home' }, path: '/menu?from=/home' },
  { state: { redirect: '/menu?from=/login' }, path: '/home' },
  { state: { redirect: '//evil.example' }, path: '/home' },
  { state: { redirect: '/menu', token: 'a/b' }, path: '/token/a%2Fb?fromLoginRedirect=true' },
  { state: { loginCode: 'A&B' }, path: '/patient/home?loginCode=A%26B' },
  { state: { action: 'signupOrganization' }, path: '/home' },
])('a sign-in with $state ends on $path', async ({ state, path }) => {
  const { destination } = await returnWith({ action: 'login', ...state });
  expect(await destination).toBe(path);
});

test('an organisation sign-up posts the software agreement and opens the first task', async () => {
  const { destination, backend } = await returnWith(
    { action: 'signupOrganization', marketingConsent: 'accepted', product: 'trelvo2' },
    ({ faults }) => faults([{ path: '/organization/signup', body: { nextTask: { id: 't9' } } }]),
  );
  expect(await destination).toBe('/task/t9');
  const bodies = (end: string) =>
    backend.requests().flatMap(({ path, body }) => (path.endsWith(end) ? [body] : []));
  expect(bodies('/signup')).toEqual([{ product: 'trelvo2' }]);
  expect(bodies('/consent')).toMatchObject([{ status: 'active' }, { status: 'active' }]);
  expect(JSON.stringify(bodies('/consent'))).toMatch(/software/i);
});

test('the consents of a sign-up are not posted for a profile without a user id', async () => {
  const { destination, backend } = await returnWith({ action: 'signup' }, ({ faults }) =>
    faults([{ path: '/profile/info', body: { email: 'newcomer@velmora.example' } }]),
  );
  await destination;
  expect(backend.requests().filter(({ path }) => path.endsWith('/consent'))).toEqual([]);
  // Not posting must not mean losing them: the consents have to stay stored.
  expect(arePendingConsentsStored()).toBe(true);
});

test('the sign-in screen offers a retry when the profile request has failed', async () => {
  const { destination, backend } = await returnWith(
    { action: 'login', redirect: '/menu' },
    ({ faults }) => faults([{ path: '/profile/info', status: 503 }]),
  );
  await screen.findByText(/we could not load your account/);
  backend.faults([]);
  await userEvent.click(screen.getByRole('button', { name: 'Try again' }));
  expect(await destination).toBe('/menu');
});

test('a login with FORCE_LOGIN_CONNECTION is retried once after an error, then shows the error', async () => {
  const authorize = vi.spyOn(identity, 'authorizeWithConnection').mockResolvedValue(undefined);
  const { history } = await renderRoute('/login', {
    prepare() {
      runtimeConfig.settings.FORCE_LOGIN_CONNECTION = 'northgate-mining';
    },
  });
  onTestFinished(() => authorize.mockRestore());

  // Each pass waits for one departure and comes back with an error under that departure's own
  // state key. The second error ends the retries, so the count is still 2 below.
  for (const departures of [1, 2]) {
    await expect.poll(() => authorize, patiently).toHaveBeenCalledTimes(departures);
    expect(screen.queryByText('Login to your account')).toBeNull();
    const state = authorize.mock.lastCall?.[1].state;
    await act(async () => history.push(`/login#state=${state}&error_description=Not+staff`));
  }
  await screen.findByText('Not staff');
  expect(authorize).toHaveBeenCalledTimes(2);
});

// The second row shows that success=false decides the heading even with type=mobile. Only the
// third row stores an id_token before the screen renders.
test.each([
  { query: 'type=mobile', title: 'Return to Mobile App' },
  { query: 'type=mobile&success=false', title: 'Password Reset Failed' },
  { query: 'success=false', title: 'Password Reset Failed', email: 'member@velmora.example' },
])('/resetpassword?$query shows "$title"', async ({ query, title, email }) => {
  const { history } = await renderRoute(`/resetpassword?${query}`, {
    prepare: ({ token }) => email && localStorage.setItem('id_token', token(email)),
  });
  await screen.findByRole('heading', { name: title });
  expect(history.location.pathname).toBe('/resetpassword');
});
