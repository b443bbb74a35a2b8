/*
 * Runs the invitation routes in the rendered app against a test backend, from opening a link to
 * the details form. The cases cover unusable links, the URLs that a short code may open, a refused
 * claim, and failures after a successful claim.
 */
import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { renderRoute, type TestBackend } from '@/testing';

/**
 * Gives the redirect up to 15 seconds before the poll fails.
 */
const patiently = { timeout: 15_000 };

/**
 * Makes a token whose claims can be decoded but whose last part is no real signature. The padding
 * is removed because the parts of a JWT carry none.
 */
const tokenWith = (claims: object) => `e30.${btoa(JSON.stringify(claims)).replaceAll('=', '')}.x`;

// Three ways to fail: `invite` cannot be decoded, the second token can be but has another type and
// passes through both pages, and the last code is not found.
test.each([
  { path: '/token/invite', failure: 'Invalid Token' },
  { path: `/shortCode/${tokenWith({ type: 'emailVerifiedUser' })}`, failure: 'Invalid Token' },
  { path: '/shortCode/nothing', failure: 'This link is unknown or no longer valid.' },
])('$path shows "$failure" and a link to the home screen', async ({ path, failure }) => {
  await renderRoute(path);
  await screen.findByRole('heading', { name: failure });
  expect(screen.getByRole('link', { name: 'Return to home' }).getAttribute('href')).toBe('/home');
});

test('a short code opens an https URL but not a javascript URL', async () => {
  // The spy keeps the test from leaving its page and records the calls. Expecting exactly one call
  // at the end also proves that the `javascript:` URL never got there.
  const leave = vi.spyOn(window.location, 'replace').mockReturnValue();
  const answering = (url: string) => ({
    prepare: ({ faults }: TestBackend) => faults([{ path: '/shortcode', body: { url } }]),
  });
  await renderRoute('/shortCode/a', answering('javascript:steal()'));
  await screen.findByText(/This link is unknown/);
  await renderRoute('/shortCode/a', answering('https://velmora.example/news'));
  await expect.poll(() => leave.mock.calls, patiently).toEqual([['https://velmora.example/news']]);
});

/**
 * The session token is stored in `prepare`, so that the app starts signed in and shows the
 * confirmation instead of the login.
 */
async function confirmAsNewcomer(path: string, faults: Parameters<TestBackend['faults']>[0] = []) {
  const view = await renderRoute(path, {
    prepare(backend) {
      localStorage.setItem('id_token', backend.token('newcomer@velmora.example'));
      backend.faults(faults);
    },
  });
  await userEvent.click(await screen.findByRole('button', { name: 'Confirm' }));
  return view;
}

test('an invitation that the server did not sign is not accepted', async () => {
  // The app reads the claims without checking the signature, so the confirmation still opens and
  // the refusal comes only with the claim.
  await confirmAsNewcomer(`/token/${tokenWith({ type: 'Trelvo-inviteIndividual' })}`);
  await screen.findByText('Failed to accept invitation.');
});

test('the member details form opens after a failed restore and keeps unsaved input', async () => {
  const { history } = await confirmAsNewcomer('/shortCode/join-harbour', [
    { path: '/v1/patient', status: 403, times: 1 },
    { path: '/editOrganizationRegistration', status: 403 },
  ]);
  await userEvent.type(await screen.findByLabelText('First name'), 'Sam');
  await userEvent.type(screen.getByLabelText('Last name'), 'Okafor{Enter}');
  await screen.findByText(/Your details could not be saved/);
  // The input and the path both have to survive the failed save: the form is not mounted anew, and
  // nothing navigates away.
  expect(screen.getByDisplayValue('Okafor')).toBeDefined();
  expect(history.location.pathname).toMatch(/\/update$/);
});
