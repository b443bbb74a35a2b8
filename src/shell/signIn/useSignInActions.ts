/*
 * Drives the login and sign-up forms: a submit starts an operation of the identity service, and a
 * failure becomes the text that the form shows. The password, single sign-on and Google paths meet
 * in begin, which saves the authentication state before the operation starts and reports a failure
 * as a code instead of throwing. Requests for the invited email address and for the check of a
 * registration code feed into the same submit state, so the forms also wait for them.
 */
import { useEffect, useState } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { analyticsClient } from '@/core/analytics';
import { registrationCodeApi, tokenApi } from '@/core/endpoints';
import {
  authorizeWithConnection,
  IdentityError,
  loginWithGoogle,
  loginWithPassword,
  type SignInAttempt,
  signUpWithPassword,
  type Tokens,
} from '@/core/identity';
import { nativeBridge } from '@/core/native';
import { type RequestError, useRequests } from '@/core/requests';
import { getConnectionForEmail } from '@/core/settings';
import { isStorageFull } from '@/core/storage';
import { replace, useAppDispatch, useAppSelector } from '@/core/store';
import { appLogger } from '@/vocabulary';
import {
  type AuthenticationState,
  saveAuthenticationState,
  takeAuthenticationState,
} from './authenticationState';
import { isSignUpMode, type LoginQuery } from './loginQuery';
import { type LoginValues, type SsoLoginValues, selectSignInRefusal } from './loginSlice';
import { nativeHandOffUrl } from './nativeHandOff';
import { newAccountConsents } from './newAccountConsents';
import { signInFailureMessages as failures, storageFullCode } from './signInFailureMessages';
import { useReturnFromHistory } from './useReturnFromHistory';

/** The submit state of the login form or the sign-up form. */
export type Submission = { loading: boolean; error?: MessageDescriptor };

export type SignInActions = ReturnType<typeof useSignInActions>;

const atRest: Submission = { loading: false };

const failuresByCode = new Map<string, MessageDescriptor>([
  ['access_denied', failures.wrongCredentials],
  ['invalid_grant', failures.wrongCredentials],
  ['invalid_user_password', failures.wrongCredentials],
  ['invalid_password', failures.weakPassword],
  ['invalid_signup', failures.signUpRefused],
  ['user_exists', failures.signUpRefused],
  ['too_many_attempts', failures.tooManyAttempts],
  ['invalid_token', failures.unverified],
  [storageFullCode, failures.storageFull],
]);

/**
 * A code without an entry in the map is shown as a service that could not be reached.
 */
const failed = (code: string): Submission => ({
  loading: false,
  error: failuresByCode.get(code) ?? failures.unavailable,
});

/** The event handlers of the login view and the sign-up view. */
export function useSignInActions({ mode, authenticationState, failure }: LoginQuery) {
  const dispatch = useAppDispatch();
  const { request, requestAsync, responses, errorMap, anyLoading } = useRequests();
  // Shown in place of the failure from the address, but only when the address carries one; a
  // refusal alone leaves returnFailure empty.
  const refusal = useAppSelector(selectSignInRefusal);
  const [emailForm, setEmailForm] = useState(atRest);
  const [ssoForm, setSsoForm] = useState(atRest);
  const [loginWithSSO, setLoginWithSSO] = useState(false);
  const { token, loginCode } = authenticationState;

  useEffect(() => {
    if (!token) return;
    // The reply or the error is kept under the key latestEmail, which loginEmail and withRequests
    // read below.
    request('latestEmail', tokenApi.fetchLatestEmail(token));
  }, [request, token]);

  // A successful password submit doesn't reset its form, so a page restored by the Back button
  // would otherwise stay stuck in its loading state.
  useReturnFromHistory(() => {
    setEmailForm(atRest);
    setSsoForm(atRest);
  });

  /** Starts an operation of the identity service. Resolves with the error code if it fails. */
  async function begin(
    state: AuthenticationState,
    operation: (attempt: SignInAttempt) => Promise<Tokens | undefined>,
  ): Promise<string | undefined> {
    let stateKey = '';
    try {
      const attempt = saveAuthenticationState(state);
      stateKey = attempt.state;
      const tokens = await operation(attempt);
      // With tokens in hand, the app goes to the return address itself and passes on the key of
      // the saved state. replace swaps the history entry, so Back doesn't lead to the form that
      // was just submitted.
      if (tokens) dispatch(replace(nativeHandOffUrl(tokens, stateKey)));
      return undefined;
    } catch (failure) {
      takeAuthenticationState(stateKey);
      return isStorageFull(failure) ? storageFullCode : IdentityError.codeOf(failure);
    }
  }

  async function passwordLogin(credentials: LoginValues): Promise<void> {
    const code = await begin(authenticationState, (attempt) =>
      loginWithPassword(credentials, attempt),
    );
    // No code means success: the form stays in its loading state, since the user is leaving this
    // screen.
    if (!code) return;
    analyticsClient.track('Login Error', { error: code });
    appLogger.warn(`Authenticate user (login) failed: ${code}`);
    setEmailForm(failed(code));
  }

  async function signUp(credentials: LoginValues): Promise<void> {
    // A registration code is verified only while there is no token, because a token is what the
    // verification yields.
    if (!loginCode || token) return signUpUser(credentials, authenticationState);
    try {
      const verify = registrationCodeApi.verify(loginCode);
      const reply = await requestAsync<{ token?: string }>('codeVerify', verify);
      await signUpUser(credentials, { ...authenticationState, token: reply.token });
    } catch (failure) {
      // A rejection without a value counts as 404, and an error without a status as 500. So a 404
      // blames the code, while a 503 is shown as a service that could not be reached.
      const { status = 500 } = (failure ?? { status: 404 }) as RequestError;
      const error = status < 500 ? failures.invalidCode : failures.unavailable;
      setEmailForm({ loading: false, error });
    }
  }

  async function signUpUser(credentials: LoginValues, state: AuthenticationState): Promise<void> {
    // Passed on as a callback, so nothing is kept until the sign-up operation calls it. It uses
    // the state of this attempt, including a token from the code check.
    const keepConsents = () => newAccountConsents.keep(credentials.email, state);
    const code = await begin(state, (attempt) =>
      signUpWithPassword(credentials, attempt, keepConsents),
    );
    if (!code) return;
    analyticsClient.track('SignUp error', { error: code });
    setEmailForm(failed(code));
  }

  function handleSubmit(values: LoginValues): void {
    setEmailForm({ loading: true });
    void (isSignUpMode(mode) ? signUp(values) : passwordLogin(values));
  }

  async function handleSSOSubmit({ ssoEmail: email }: SsoLoginValues): Promise<void> {
    const connection = getConnectionForEmail(email);
    if (!connection) return setSsoForm({ loading: false, error: failures.invalidConnection });
    setSsoForm({ loading: true });
    // The typed address goes into the state saved for this attempt; authenticationState itself
    // stays as the query gave it.
    const code = await begin({ ...authenticationState, email }, (attempt) =>
      authorizeWithConnection(connection, attempt),
    );
    // The native app stays open behind the identity service's page, and the user may return to the
    // form.
    setSsoForm(code ? failed(code) : { loading: !nativeBridge.isNative });
  }

  async function authWithGoogle(): Promise<void> {
    const code = await begin(authenticationState, loginWithGoogle);
    if (!code) return;
    analyticsClient.track('Login Error', { error: code });
    appLogger.warn(`Authenticate user (google) failed: ${code}`);
    // No error for a user who declined at Google: they know why nothing happened.
    if (code !== 'access_denied') setEmailForm(failed(code));
  }

  // A form's own error goes before the one about the invitation. A running request, such as the
  // check of a code, keeps both forms loading.
  const withRequests = ({ loading, error }: Submission): Submission => ({
    loading: loading || anyLoading,
    error: error ?? (errorMap.latestEmail ? failures.unreadableInvitation : undefined),
  });

  // loginEmail prefers the address fetched for the token and falls back to the one from the query
  // while there is no reply or the request has failed.
  return {
    loginEmail:
      typeof responses.latestEmail === 'string' ? responses.latestEmail : authenticationState.email,
    emailForm: withRequests(emailForm),
    ssoForm: withRequests(ssoForm),
    /** Why the last return from the identity service failed. */
    returnFailure: failure && (refusal ?? failure),
    loginWithSSO,
    handleSubmit,
    handleSSOSubmit,
    authWithGoogle,
    authWithSSO: () => setLoginWithSSO(true),
  };
}
