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
  /** Whether the next sign-in returns to the current page. */
  redirectAfterLogin?: boolean;
  /** The error, for the log. The sign-in page shows a text of its own for `reason`. */
  error?: string;
  /** The e-mail address that the sign-in page fills in. */
  prevLoginEmail?: string;
  reason?: LogoutReason;
};

/** Signs out and opens the sign-in page. The promise never settles, because the page is left. */
export function endSession(options: LogoutOptions): Promise<never> {
  const { redirectAfterLogin, error, prevLoginEmail, reason } = options;
  appLogger.info(
    `logout (redirectAfterLogin: ${redirectAfterLogin}; error: ${error}; reason: ${reason})`,
  );
  const { pathname, search } = window.location;
  const query = stringifyQuery({
    error: error ? (reason ?? LogoutReason.error) : undefined,
    redirect: redirectAfterLogin && !pathname.startsWith('/login') ? pathname + search : undefined,
    email: prevLoginEmail || undefined,
  });
  void signOutEverywhere(`${getLoginUrl()}?${query}`);
  return new Promise(() => undefined);
}
