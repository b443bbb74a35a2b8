import type { LogoutOptions } from './endSession';

/** The tokens of a sign-in that has just succeeded; they are stored already. */
export function authSuccess(token: string, accessToken: string) {
  return { type: 'app/Authentication/AUTH_SUCCESS', token, accessToken } as const;
}

export function authLogout(options: Omit<LogoutOptions, 'prevLoginEmail'> = {}) {
  return { type: 'app/Authentication/AUTH_LOGOUT', ...options } as const;
}
