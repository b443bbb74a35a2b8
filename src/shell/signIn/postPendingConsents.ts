/*
 * Sends the consents that a sign-up left in local storage to the server and tracks each one that
 * was stored. The stored entry shrinks with every success, so a later call posts only what is
 * still missing.
 */
import { analyticsClient } from '@/core/analytics';
import { selectContextRole } from '@/core/appContext';
import type { UserProfile } from '@/core/appState';
import { consentApi } from '@/core/endpoints';
import { SignInMode } from '@/core/session';
import { createLock } from '@/core/storage';
import type { AppStore } from '@/core/store';
import {
  type RawConsent,
  solvaneMarketingConsent,
  solvaneOrganizationConsent,
  solvanePrivacyTosConsent,
} from '@/fhir';
import { newAccountConsents } from './newAccountConsents';
import {
  type ConsentType,
  type PendingConsents,
  readPendingConsents,
  writePendingConsents,
} from './pendingConsents';
import { requestData } from './requestData';

const withLock = createLock();

/**
 * Posts the pending consents. If a post fails, rejects and keeps that consent pending. Posts
 * nothing while the profile has no `userId`, which every consent must contain.
 */
export function postPendingConsents(store: AppStore, profile: UserProfile): Promise<void> {
  // The lock keeps a second tab from posting the same consents.
  return withLock('pendingConsents', async () => {
    // Must precede the read, which would otherwise miss consents kept since the creation of the
    // account.
    newAccountConsents.handOver(profile);
    const pending = readPendingConsents();
    if (!pending || !profile.userId) return;

    // Shared by the concurrent posts. If the marketing consent finishes first, `termsOfUse` stays
    // stored; when that succeeds too, the empty list removes the entry.
    const missing = new Set(pending.missing);
    const posts = pending.missing.map(async (type) => {
      const request = consentApi.post(buildConsent(type, pending, profile));
      const reply = await requestData<RawConsent>(store, request);
      missing.delete(type);
      writePendingConsents({ ...pending, missing: [...missing] });
      const choice = type === 'marketingConsent' ? pending.marketingConsent : 'accepted';
      return { type, choice, reply };
    });

    const role = selectContextRole()(store.getState());
    // Wait for all posts before rejecting, or a retry could post a consent twice.
    for (const post of await Promise.allSettled(posts)) {
      if (post.status === 'rejected') continue;
      trackLoginConsent(role, post.value.choice, post.value.type, post.value.reply);
    }
    // Posts nothing again: the promises are settled, and this only passes a failure on to the
    // caller.
    await Promise.all(posts);
  });
}

function buildConsent(
  type: ConsentType,
  { action, marketingConsent }: PendingConsents,
  { email, userId }: UserProfile,
): RawConsent {
  const party = { display: email, reference: `User/${userId}` };
  if (type === 'marketingConsent') {
    // Any other value, including a missing one, is posted as a rejection.
    const isAccepted = marketingConsent === 'true' || marketingConsent === 'accepted';
    return solvaneMarketingConsent(party, isAccepted ? 'active' : 'rejected');
  }
  // The terms are posted as active without a look at a stored choice; the action only selects
  // which document applies.
  return action === SignInMode.signupOrganization
    ? solvaneOrganizationConsent(party, 'active')
    : solvanePrivacyTosConsent(party, undefined, 'active');
}

/**
 * `policy` and `status` come from the server's reply, while `choice` is what was stored at the
 * sign-up.
 */
function trackLoginConsent(
  role: string | undefined,
  choice: string | undefined,
  typeOfConsent: ConsentType,
  { policy, status }: RawConsent,
): void {
  analyticsClient.track('User made a consent choice', {
    page: 'login',
    role,
    typeOfConsent,
    policy,
    status,
    choice,
  });
}
