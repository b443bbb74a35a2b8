import { mergeQuery, parseQuery, type QueryParameters } from '@/core/query';
import { safeDecode } from '@/core/safety';
import { SignInMode } from '@/core/session';
import type { AuthenticationState } from './authenticationState';

const signUpModes: readonly string[] = [
  SignInMode.signup,
  SignInMode.signupOmv,
  SignInMode.signupOrganization,
];

export const isSignUpMode = (mode: string) => signUpModes.includes(mode);

export type LoginQuery = ReturnType<typeof readLoginQuery>;

/** Parses the query string of the sign-in screen. */
export function readLoginQuery(search: string) {
  const query = parseQuery(search);
  const text = (name: string) => query[name] || undefined;
  const isSet = (name: string) => query[name] === 'true';
  const mode = text('type') ?? SignInMode.login;
  const redirect = text('redirect');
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
    const needsConsent = isSignUpMode(mode) && !isSet(consent);
    return needsConsent ? `/registration/consent?${buildLoginQuery()}` : undefined;
  }

  const signUpMode =
    text('originalSignUpType') ?? (isSignUpMode(mode) ? mode : SignInMode.signupOmv);
  const authenticationState: AuthenticationState = {
    action: mode,
    email: text('email') ?? (redirectQuery.email || undefined),
    token: text('token'),
    redirect,
    marketingConsent: text('marketingConsent'),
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
    urlError: query.error ? safeDecode(query.error) : undefined,
    message: text('message'),
    inviteUsed: isSet('inviteUsed'),
    socialOnly: isSet('socialOnly'),
    emailUsed: isSet('emailUsed'),
  };
}
