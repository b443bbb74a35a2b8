import { mergeQuery, parseQuery, type QueryParameters } from '@/core/query';
import { SignInMode } from '@/core/session';
import type { AuthenticationState } from './authenticationState';
import { givenConsents } from './givenConsents';
import { failureOfCode } from './signInFailureMessages';

const signUpModes: readonly string[] = [
  SignInMode.signup,
  SignInMode.signupOmv,
  SignInMode.signupOrganization,
];

export const isSignUpMode = (mode: string) => signUpModes.includes(mode);

export type LoginQuery = ReturnType<typeof readLoginQuery>;

/**
 * The sign-in screen names the address in a text, so nothing else may stand in its place. Other
 * characters than these may look like spaces, and turn the address into a sentence.
 */
const isEmail = (text?: string | null): text is string =>
  /^[\w.!#$%&'*+/=?^`{|}~-]+@[\w.-]+$/.test(text ?? '');

/** Parses the query string of the sign-in screen. */
export function readLoginQuery(search: string) {
  const query = parseQuery(search);
  const text = (name: string) => query[name] || undefined;
  const isSet = (name: string) => query[name] === 'true';
  const mode = text('type') ?? SignInMode.login;
  const redirect = text('redirect');
  const consents = givenConsents.read();
  const redirectQuery = parseQuery(/\?[^?]*$/.exec(redirect ?? '')?.[0] ?? '');

  function buildLoginQuery(overrides: QueryParameters = {}): string {
    const isCarriedOn = isSignUpMode(mode) || mode === SignInMode.signupHealthProfile;
    return mergeQuery({ ...overrides, ...(isCarriedOn && { originalSignUpType: mode }) }, search);
  }

  /**
   * Returns the URL of a screen to open before the sign-in: the password reset, for which older
   * URLs open the sign-in screen, or the consent that a sign-up needs.
   */
  function detour(): string | undefined {
    if (mode === SignInMode.resetpassword || mode === SignInMode.mobile) {
      return `/resetpassword?${buildLoginQuery()}`;
    }
    const consent = mode === SignInMode.signupOrganization ? 'organizationConsent' : 'termsConsent';
    // A new sign-up begins without the flag, and asks again: somebody else may use the tab now.
    const isGiven = isSet(consent) && consents[consent];
    const needsConsent = isSignUpMode(mode) && !isGiven;
    return needsConsent ? `/registration/consent?${buildLoginQuery()}` : undefined;
  }

  const signUpMode =
    text('originalSignUpType') ?? (isSignUpMode(mode) ? mode : SignInMode.signupOmv);
  const authenticationState: AuthenticationState = {
    action: mode,
    email: [query.email, redirectQuery.email].find(isEmail),
    token: text('token'),
    redirect,
    marketingConsent: consents.marketingConsent?.toString(),
    loginCode: text('loginCode'),
    product: text('product'),
  };

  return {
    mode,
    authenticationState,
    detour: detour(),
    signUpUrl: `/login?${buildLoginQuery({ type: signUpMode })}`,
    loginUrl: `/login?${buildLoginQuery({ type: SignInMode.login })}`,
    resetPasswordUrl: `/resetpassword${search}`,
    from: text('from'),
    connection: text('connection'),
    failure: query.error ? failureOfCode(query.error) : undefined,
    inviteUsed: isSet('inviteUsed'),
    socialOnly: isSet('socialOnly'),
    emailUsed: isSet('emailUsed'),
  };
}
