/*
 * Tests the redirect after a confirmation as a plain function, and the registration codes page as
 * a rendered route against a test backend. `openAs` signs in a user by name and sets the time of
 * the last skip, which together decide whether the page lists organisations or asks for
 * verification.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test } from 'vitest';
import { renderRoute, type TestBackend } from '@/testing';
import { continueTarget } from './continueTarget';

const hourInMs = 3_600_000;

// The cases cover a missing redirect, a redirect with its own query, a task whose `&` must stay
// encoded as `%26`, and a foreign address, which falls back to `/`. The `+` in the address must
// likewise stay `%2B`.
test.each([
  ['', '/'],
  ['?redirect=/codes?start=true', '/codes?email=a%2Bb@x.example&start=true'],
  ['?redirect=/task&taskId=1%262&other=3', '/task?email=a%2Bb@x.example&taskId=1%262'],
  ['?redirect=https://evil.example', '/'],
])('continueTarget for the query "%s" is %s', (search, target) => {
  expect(continueTarget(search, 'a+b@x.example')).toBe(target);
});

type Options = { skippedHoursAgo?: number; faults?: Parameters<TestBackend['faults']>[0] };

/**
 * By default the skip is 100 hours old, well past the limit of 24, so an unverified user is asked
 * again.
 */
function openAs(name: string, { skippedHoursAgo = 100, faults = [] }: Options = {}) {
  const skippedAt = new Date(Date.now() - skippedHoursAgo * hourInMs).toISOString();
  return renderRoute('/settings/registrationCodes', {
    state: { suppressEmailVerification: skippedAt },
    prepare(backend) {
      localStorage.setItem('id_token', backend.token(`${name}@velmora.example`));
      backend.faults(faults);
    },
  });
}

const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));

test('RegistrationCodesPage lists links to the organisations of a member', async () => {
  await openAs('member');
  const row = await screen.findByRole('link', { name: 'Harbour Schools' });
  expect(row.getAttribute('href')).toBe('/settings/registrationCodes/harbour-schools');
});

test('RegistrationCodesPage asks for a skipped e-mail verification again after one day', async () => {
  // Exactly at the limit: the skip is at least 24 hours old when the page compares it, and so it
  // has expired.
  await openAs('unverified', { skippedHoursAgo: 24 });
  await waitFor(() =>
    expect(
      localStorage.getItem('lastVerificationSendDate-unverified@velmora.example'),
    ).not.toBeNull(),
  );
  await press('Continue using app');
  expect(screen.getByRole('button', { name: 'Enter Code' })).toBeDefined();
});

test('a failed verification e-mail shows an error and can be sent to a new address', async () => {
  const { backend } = await openAs('unverified', {
    faults: [{ path: '/verifyUserEmail', status: 503, times: 1 }],
  });
  await screen.findByText('Failed to send verification email');
  expect(screen.queryByText(/Check your inbox/)).toBeNull();

  const longAddress = `${'long'.repeat(8)}@x.example`;
  await press('Re-enter email');
  await press('Submit');
  expect(screen.getByText('Please enter your email address')).toBeDefined();
  await userEvent.type(screen.getByLabelText('New Email'), `${longAddress}{Enter}`);
  await screen.findByText('longlonglo...@x.example');
  await press('Resend verification email');
  await screen.findAllByText('Email successfully sent!');

  const mails = backend.requests().filter(({ path }) => path.endsWith('/verifyUserEmail'));
  // The automatic send carries no address, while the submitted one is used for both the new send
  // and the repeat.
  expect(mails.map(({ query }) => query.email)).toEqual([undefined, longAddress, longAddress]);
});
