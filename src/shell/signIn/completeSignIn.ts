import { analyticsClient } from '@/core/analytics';
import type { UserProfile } from '@/core/appState';
import type { Tokens } from '@/core/identity';
import { stringifyQuery } from '@/core/query';
import { pathSegment, safeAppPath } from '@/core/safety';
import { authSuccess, clearUserData, registerDevice, SignInMode, subjectOf } from '@/core/session';
import { readStoredToken } from '@/core/storage';
import { type AppStore, replace } from '@/core/store';
import { clearAppState } from '@/state';
import { appLogger } from '@/vocabulary';
import { decodeInviteToken, tokenMessages } from '../invitations';
import { scheduleNotificationsOnLogin } from '../reminders';
import { type AuthenticationState, unfinishedSignIn } from './authenticationState';
import { isSignUpMode } from './loginQuery';
import { organizationSignUp } from './organizationSignUp';
import { choicesOf, writePendingConsents } from './pendingConsents';
import { signInFailureMessages } from './signInFailureMessages';
import type { SignInRun } from './signInRun';

type Step = (profile: UserProfile, invitationToken?: string) => Promise<void>;

/** Steps that claim and restore the user's data after a sign-in. They never reject. */
export type AfterSignInSteps = { onSignupSuccess: Step; onLoginSuccess: Step };

const defaultTarget = '/home';

/**
 * Stores verified tokens and the consents that a sign-up has yet to post. If another account was
 * signed in, the promise stays pending and the page reloads, which resumes the sign-in.
 */
export async function startSession(
  store: AppStore,
  { idToken, accessToken }: Tokens,
  state: AuthenticationState,
): Promise<void> {
  const formerToken = readStoredToken();
  const isOtherAccount = formerToken && subjectOf(formerToken) !== subjectOf(idToken);
  if (isOtherAccount) {
    // Otherwise the new user would claim the answers of the previous one.
    store.dispatch(clearAppState());
    await clearUserData();
  }
  localStorage.setItem('id_token', idToken);
  localStorage.setItem('access_token', accessToken);
  if (isSignUpMode(state.action)) writePendingConsents(choicesOf(state));
  unfinishedSignIn.save(state);
  if (isOtherAccount) {
    // In the native app this page still has the organisation and theme of the previous user.
    window.location.reload();
    return new Promise(() => undefined);
  }
  announceSession(store);
}

/** Puts the stored tokens into the store. A saga then updates the account on the server. */
export function announceSession({ dispatch }: AppStore): void {
  const accessToken = localStorage.getItem('access_token') ?? '';
  dispatch(authSuccess(readStoredToken() ?? '', accessToken));
}

/** Runs the steps that follow `startSession`, and returns the navigation that ends the sign-in. */
export async function completeSignIn(
  run: SignInRun,
  state: AuthenticationState,
  steps: AfterSignInSteps,
) {
  const { action, token, product } = state;
  const { dispatch } = run.store;
  const profile = await run.fetchProfile();
  dispatch(scheduleNotificationsOnLogin());
  const deviceToken = localStorage.getItem('deviceToken');
  if (profile.userId && deviceToken) dispatch(registerDevice(profile.userId, deviceToken));

  if (isSignUpMode(action)) {
    await setConsentValues(run, profile);
    const code = token && registrationCodeOf(token, run);
    analyticsClient.track('Signup Succeeded', {
      registrationCode: code?.toLowerCase(),
      selfSignUp: Boolean(code),
      action,
    });
    await steps.onSignupSuccess(profile, token);
  } else {
    analyticsClient.track('Login Succeeded');
    await steps.onLoginSuccess(profile, token);
  }

  if (token) return replace(`/token/${pathSegment(token)}?fromLoginRedirect=true`);
  if (action === SignInMode.signupOrganization) return organizationSignUp(run, profile, product);
  return replace(targetAfterSignIn(state));
}

async function setConsentValues(run: SignInRun, profile: UserProfile): Promise<void> {
  await run.untilDone(signInFailureMessages.consent, async () => {
    const { postPendingConsents } = await import('./postPendingConsents');
    await postPendingConsents(run.store, profile);
  });
  await run.fetchProfile();
}

function registrationCodeOf(token: string, run: SignInRun): string | undefined {
  const { claims, error } = decodeInviteToken(token);
  if (!claims) {
    run.toast('error', tokenMessages.invalidToken);
    appLogger.error(error, 'Error during login decode invite token');
  }
  return claims?.registrationCode;
}

function targetAfterSignIn({ redirect, loginCode }: AuthenticationState): string {
  if (redirect && !redirect.includes('/login')) return safeAppPath(redirect, defaultTarget);
  if (!loginCode) return defaultTarget;
  appLogger.error('Found usage of deprecated login code redirect at handleLoginRedirect');
  return `/patient/home?${stringifyQuery({ loginCode })}`;
}
