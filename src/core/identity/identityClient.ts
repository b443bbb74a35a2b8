import type { Auth0DecodedHash, Auth0Error, WebAuth } from 'auth0-js';
import { newId } from '@/vocabulary';
import { nativeBridge } from '../native';
import { startTimeLimit } from '../requests';
import { reloadForMissingCode } from '../routing/reloadForMissingCode';
import { runtimeConfig } from '../settings';
import { hashText } from './hashText';
import { IdentityError } from './identityError';
import { identityServiceUrl } from './logOutAtIdentityService';
import { waitForNativeReturn } from './nativeReturn';

export type Tokens = { idToken: string; accessToken: string };

/** What ties the service's answer to one sign-in that this device began. */
export type SignInAttempt = { state: string; nonce: string; redirectUri: string };

type Credentials = { email: string; password: string };

const passwordConnection = 'Username-Password-Authentication';
const googleConnection = 'google-oauth2';
const passwordScope = 'openid app_metadata';
const responseType = 'token id_token';

/** The library is large, so it loads with the first call. Stays pending while the page reloads. */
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

/** For single requests to the service, not for the time that a person spends on its pages. */
function promised<Result>(
  operation: (
    done: (error: Auth0Error | null, result?: Result) => void,
    timeLimit: AbortSignal,
  ) => void,
): Promise<Result | undefined> {
  return new Promise((resolve, reject) => {
    const timeLimit = startTimeLimit();
    // The library offers no way to abort its requests, so a late reply is ignored.
    timeLimit.addEventListener('abort', () => reject(new IdentityError('timeout')));
    operation((error, result) => {
      if (error) reject(new IdentityError(String(error.code ?? error.error ?? 'unknown')));
      else resolve(result);
    }, timeLimit);
  });
}

function toTokens(result: Auth0DecodedHash | null | undefined): Tokens {
  const { idToken, accessToken } = result ?? {};
  if (!idToken || !accessToken) throw new IdentityError('invalid_token');
  return { idToken, accessToken };
}

/** Resolves with the tokens in the native shell; in a browser without any, as the page is left. */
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

/** Creates the account, then ends like `loginWithPassword`, which may fail by itself. */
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

/** Leaves for the connection's own sign-in page. */
export async function authorizeWithConnection(
  connection: string,
  attempt: SignInAttempt,
): Promise<undefined> {
  (await createClient()).authorize({ connection, responseType, ...attempt });
}

/** Ends like `loginWithPassword`. */
export function loginWithGoogle(attempt: SignInAttempt): Promise<Tokens | undefined> {
  return nativeBridge.isNative
    ? authorizeInAppBrowser(googleConnection, attempt)
    : authorizeWithConnection(googleConnection, attempt);
}

/** The code flow with PKCE: another app that claims our scheme cannot use the code. */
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
 * Checks signature, issuer, audience, expiry, state and nonce of a returned fragment. Without a
 * nonce the library accepts any signed token, and it accepts the same fragment twice.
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
