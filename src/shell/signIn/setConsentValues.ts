/*
 * Posts two consents for a new account, one on marketing and one on the terms, then tracks both
 * choices and reloads the profile. The posts run in parallel inside a step that repeats until both
 * are stored, so the tracking and the reload start only after that.
 */
import { analyticsClient } from '@/core/analytics';
import { selectContextRole } from '@/core/appContext';
import type { UserProfile } from '@/core/appState';
import { consentApi } from '@/core/endpoints';
import { SignInMode } from '@/core/session';
import {
  type RawConsent,
  solvaneMarketingConsent,
  solvaneOrganizationConsent,
  solvanePrivacyTosConsent,
} from '@/fhir';
import type { AuthenticationState } from './authenticationState';
import { signInFailureMessages } from './signInFailureMessages';
import type { SignInRun } from './signInRun';

/** Records what was agreed to on the consent screen, now that the account exists. */
export async function setConsentValues(
  run: SignInRun,
  { action, marketingConsent }: AuthenticationState,
  { email, userId }: UserProfile,
): Promise<void> {
  const party = { display: email, reference: `User/${userId}` };
  // Two spellings count as a yes; any other value, undefined included, is posted as a rejected
  // consent instead of being left out.
  const acceptsMarketing = marketingConsent === 'true' || marketingConsent === 'accepted';
  const marketing = solvaneMarketingConsent(party, acceptsMarketing ? 'active' : 'rejected');
  const terms =
    action === SignInMode.signupOrganization
      ? solvaneOrganizationConsent(party, 'active')
      : solvanePrivacyTosConsent(party, undefined, 'active');

  // Keyed by the consent objects themselves, which are built once outside the step. If marketing
  // is stored and terms fails, the next try finds marketing here and posts only terms.
  const stored = new Map<RawConsent, RawConsent>();
  await run.untilDone(signInFailureMessages.consent, async () => {
    const posts = [marketing, terms]
      .filter((consent) => !stored.has(consent))
      .map(async (consent) => stored.set(consent, await run.request(consentApi.post(consent))));
    // Both must have ended before a failure shows, or another try would post one of them twice.
    await Promise.allSettled(posts);
    // allSettled never rejects, so this line passes a failure on to untilDone.
    await Promise.all(posts);
  });

  const role = selectContextRole()(run.store.getState());
  trackLoginConsent(role, marketingConsent, 'marketingConsent', stored.get(marketing));
  trackLoginConsent(role, 'accepted', 'termsOfUse', stored.get(terms));
  await run.fetchProfile();
}

function trackLoginConsent(
  role: string | undefined,
  choice: string | undefined,
  typeOfConsent: string,
  reply: RawConsent | undefined,
): void {
  analyticsClient.track('User made a consent choice', {
    page: 'login',
    role,
    typeOfConsent,
    policy: reply?.policy,
    status: reply?.status,
    choice,
  });
}
