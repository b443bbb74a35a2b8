import { appLogger } from '@/vocabulary';
import { stringifyQuery } from '../query';
import { getLoginUrl } from './baseUrl';
import { signOutEverywhere } from './signOutEverywhere';

export const LogoutReason = {
  unauthenticated: 'unauthenticated',
  uiLogout: 'uiLogout',
  differentTabLogin: 'differentTabLogin',
  error: 'error',
  authExpired: 'authenticationExpired',
} as const;
export type LogoutReason = (typeof LogoutReason)[keyof typeof LogoutReason];

export type LogoutOptions = {
  /** Come back to the current page after the next sign-in. */
  redirectAfterLogin?: boolean;
  /** Shown by the sign-in page. */
  error?: string;
  /** Filled in by the sign-in page. */
  prevLoginEmail?: string;
  reason?: LogoutReason;
};

/** Signs out and leaves for the sign-in page. Never settles: the page is left. */
export function endSession(options: LogoutOptions): Promise<never> {
  const { redirectAfterLogin, error, prevLoginEmail, reason } = options;
  appLogger.info(
    `logout (redirectAfterLogin: ${redirectAfterLogin}; error: ${error}; reason: ${reason})`,
  );
  const { pathname, search } = window.location;
  const query = stringifyQuery({
    error: error || undefined,
    redirect: redirectAfterLogin && !pathname.startsWith('/login') ? pathname + search : undefined,
    email: prevLoginEmail || undefined,
  });
  void signOutEverywhere(`${getLoginUrl()}?${query}`);
  return new Promise(() => undefined);
}
