/*
 * Checks the consent builders and the functions that revoke, accept and evaluate a consent, with
 * the clock set to times near midnight. There the two kinds of date differ: builders use the UTC
 * date, the other functions local time.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { MAKER_ORGANIZATION } from '@/vocabulary';
import {
  acceptConsent,
  isConsented,
  revokeConsent,
  POLICY_URL_BASE as site,
  solvaneMarketingConsent,
  solvanePrivacyTosConsent,
} from '..';

const user = { reference: 'User/u1', display: 'ann@example.org' };

// Without this, the time set in one test would carry over to the next.
afterEach(() => {
  vi.useRealTimers();
});

test('solvanePrivacyTosConsent uses the latest policies and the UTC date', () => {
  // The tests run in a zone west of UTC: there it is still the first of March.
  vi.setSystemTime('2021-03-02T00:10:00Z');
  expect(solvanePrivacyTosConsent(user)).toEqual({
    resourceType: 'Consent',
    status: 'active',
    period: { start: '2021-03-02' },
    dateTime: '2021-03-02',
    patient: user,
    consentingParty: [user],
    organization: [MAKER_ORGANIZATION],
    policy: [
      { authority: site, uri: `${site}/privacy-notice/v2` },
      { authority: site, uri: `${site}/terms-of-use/v2` },
    ],
  });
});

test('solvanePrivacyTosConsent replaces only the policy whose URI is passed', () => {
  // The authority is passed with a privacy URI alone, so the terms of use fall back to the latest
  // policy.
  const { policy } = solvanePrivacyTosConsent(user, 'Patient/p1', undefined, 'own', 'own/privacy');
  expect(policy?.map(({ uri }) => uri)).toEqual(['own/privacy', `${site}/terms-of-use/v2`]);
});

test('a marketing consent with status "rejected" does not count as consented', () => {
  const consent = solvaneMarketingConsent(user, 'rejected');
  expect(consent).toMatchObject({
    status: 'rejected',
    policy: [{ uri: `${site}/marketing-consent` }],
  });
  expect(isConsented(consent)).toBe(false);
});

test('revokeConsent and acceptConsent use the local date and return a copy', () => {
  // This is 23:30 local time on 1 March. West of UTC, the UTC date is already 2 March, so a mix-up
  // of the two dates would show.
  vi.setSystemTime(new Date(2021, 2, 1, 23, 30));
  const consent = { status: 'active', period: { start: '2021-01-01' } };
  const revoked = revokeConsent(consent);
  expect(revoked).toEqual({
    status: 'inactive',
    period: { start: '2021-01-01', end: '2021-03-01' },
  });
  // Accepting starts a new period, without the end that revoking had set.
  expect(acceptConsent(revoked)).toEqual({ status: 'active', period: { start: '2021-03-01' } });
  expect(consent).toEqual({ status: 'active', period: { start: '2021-01-01' } });
});

// An end without a time means the start of that local day, so "2021-03-01" is over by 23:30, while
// an end at 23:45 still has 15 minutes left.
test.each([
  { end: undefined, holds: true },
  { end: '2021-03-02', holds: true },
  { end: '2021-03-01', holds: false },
  { end: '2021-03-01T23:45:00', holds: true },
  { end: '2021-03-01T23:15:00', holds: false },
])('at 23:30 on 1 March, isConsented is $holds for a consent that ends $end', ({ end, holds }) => {
  vi.setSystemTime(new Date(2021, 2, 1, 23, 30));
  expect(isConsented({ status: 'active', period: { end } })).toBe(holds);
});
