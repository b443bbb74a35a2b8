import type { Auth0DecodedHash, Auth0Error, WebAuth } from 'auth0-js';
import { newId } from '@/vocabulary';
import { nativeBridge } from '../native';
import { withTimeLimit } from '../requests';
import { reloadForMissingCode } from '../routing/reloadForMissingCode';
import { runtimeConfig } from '../settings';
import { hashText } from './hashText';
import { IdentityError } from './identityError';
import { identityServiceUrl } from './logOutAtIdentityService';
import { waitForNativeReturn } from './nativeReturn';

export type Tokens = { idToken: string; accessToken: string };

/** Values that are sent with a sign-in, and against which the response is checked. */
export type SignInAttempt = { state: string; nonce: string; redirectUri: string };

type Credentials = { email: string; password: string };

const passwordConnection = 'Username-Password-Authentication';
const googleConnection = 'google-oauth2';
const passwordScope = 'openid app_metadata';
const responseType = 'token id_token';

/**
 * Loads the identity service's library on first use, because it is large. The promise stays pending
 * if the page reloads to get the library's code.
 */
const loadLibrary = () =>
  import('auth0-js').catch((error) => {
    if (reloadForMissingCode()) return new Promise<never>(() => undefined);
    throw error;
  });

async function createClient(): Promise<WebAuth> {
  const { default: auth0 } = await loadLibrary();
  const { AUTH0_CLIENT: clientID = '' } = runtimeConfig.settings;
  const root = identityServiceUrl();
  return new auth0.WebAuth({
    domain: root,
    clientID,
    overrides: { __token_issuer: `${root}/`, __jwks_uri: `${root}/.well-known/jwks.json` },
  });
}

/**
 * Turns a call with a callback into a promise with a time limit. Use it for single requests only,
 * not for the time that the user spends on a page of the identity service.
 */
function promised<Result>(
  operation: (
    done: (error: Auth0Error | null, result?: Result) => void,
    timeLimit: AbortSignal,
  ) => void,
): Promise<Result | undefined> {
  return withTimeLimit(
    (timeLimit) =>
      new Promise((resolve, reject) => {
        // The library offers no way to abort its requests, so a late reply is ignored.
        timeLimit.addEventListener('abort', () => reject(new IdentityError('timeout')));
        operation((error, result) => {
          if (error) reject(new IdentityError(String(error.code ?? error.error ?? 'unknown')));
          else resolve(result);
        }, timeLimit);
      }),
  );
}

function toTokens(result: Auth0DecodedHash | null | undefined): Tokens {
  const { idToken, accessToken } = result ?? {};
  if (!idToken || !accessToken) throw new IdentityError('invalid_token');
  return { idToken, accessToken };
}

/**
 * Resolves with the tokens in the native shell. In a browser it resolves with undefined, while the
 * page redirects to the identity service.
 */
export async function loginWithPassword(
  { email: username, password }: Credentials,
  attempt: SignInAttempt,
): Promise<Tokens | undefined> {
  const auth = await createClient();
  const login = { realm: passwordConnection, username, password, scope: passwordScope };
  if (nativeBridge.isNative) {
    return toTokens(await promised((done) => auth.client.login(login, done)));
  }
  return promised<undefined>((done, timeLimit) => {
    const onRedirecting = (leave: () => void) => {
      if (timeLimit.aborted) return;
      leave();
      done(null);
    };
    auth.login({ ...login, ...attempt, responseType, onRedirecting }, (error) => done(error));
  });
}

/** Creates the account, calls `onCreated`, then signs in. A failed sign-in leaves the account. */
export async function signUpWithPassword(
  credentials: Credentials,
  attempt: SignInAttempt,
  onCreated: () => void,
): Promise<Tokens | undefined> {
  const auth = await createClient();
  await promised((done) => auth.signup({ connection: passwordConnection, ...credentials }, done));
  onCreated();
  return loginWithPassword(credentials, attempt);
}

/** Redirects the page to the sign-in page of the connection. */
export async function authorizeWithConnection(
  connection: string,
  attempt: SignInAttempt,
  redirect = (url: string) => window.location.assign(url),
): Promise<undefined> {
  const { client } = await createClient();
  const request = { ...attempt, connection, responseType, scope: 'openid profile email' };
  redirect(client.buildAuthorizeUrl(request));
}

/**
 * Resolves with the tokens in the native shell. In a browser it resolves with undefined, while the
 * page redirects to Google's sign-in.
 */
export function loginWithGoogle(attempt: SignInAttempt): Promise<Tokens | undefined> {
  return nativeBridge.isNative
    ? authorizeInAppBrowser(googleConnection, attempt)
    : authorizeWithConnection(googleConnection, attempt);
}

/**
 * Uses the authorization code flow with PKCE, so that another app which registers the same URL
 * scheme cannot exchange the code for tokens.
 */
async function authorizeInAppBrowser(connection: string, attempt: SignInAttempt): Promise<Tokens> {
  const auth = await createClient();
  const codeVerifier = newId() + newId();
  const request = {
    ...attempt,
    connection,
    responseType: 'code',
    scope: 'openid profile',
    audience: runtimeConfig.settings.AUTH0_AUDIENCE,
    maxAge: 0,
    prompt: 'login',
    codeChallenge: hashText(codeVerifier),
    codeChallengeMethod: 'S256',
  };
  const returned = waitForNativeReturn(attempt.state);
  await nativeBridge.inAppBrowser.open({ url: auth.client.buildAuthorizeUrl(request) });
  const { code, error } = await returned;
  if (!code) throw new IdentityError(error ?? 'unknown');

  const { redirectUri, nonce } = attempt;
  const exchange = { grantType: 'authorization_code', code, codeVerifier, redirectUri };
  const tokens = toTokens(await promised((done) => auth.client.oauthToken(exchange, done)));
  await promised((done) => auth.validateToken(tokens.idToken, nonce, done));
  return tokens;
}

/**
 * Verifies the URL fragment with which the identity service returns to the app: the token's
 * signature, issuer, audience and expiry, the state and the nonce. Without a nonce, the library
 * would accept any signed token. The library does not notice when the same fragment is used twice.
 */
export async function verifyReturn(hash: string, state: string, nonce: string): Promise<Tokens> {
  const auth = await createClient();
  return toTokens(await promised((done) => auth.parseHash({ hash, state, nonce }, done)));
}

/** Requests the password reset e-mail. */
export async function changePassword(email: string): Promise<void> {
  const auth = await createClient();
  await promised((done) => auth.changePassword({ connection: passwordConnection, email }, done));
}
