/*
 * Builds the Redux actions for signing in, signing out and registering a device. The creators
 * change no state themselves; reducers and sagas react once an action is dispatched. `as const`
 * keeps the literal `type`, by which TypeScript can tell the actions apart.
 */
import { buildTrackMeta } from '../analytics';
import type { LogoutOptions, LogoutReason } from './endSession';

export const AUTH_SUCCESS = 'app/Authentication/AUTH_SUCCESS';
export const AUTH_LOGOUT = 'app/Authentication/AUTH_LOGOUT';
export const REGISTER_DEVICE = 'app/Authentication/REGISTER_DEVICE';
export const UNREGISTER_DEVICE = 'app/Authentication/UNREGISTER_DEVICE';

/** Dispatch this after a successful sign-in, once both tokens are in local storage. */
export function authSuccess(token: string, accessToken: string) {
  return { type: AUTH_SUCCESS, token, accessToken } as const;
}

export function logout(redirectAfterLogin?: boolean, error?: string, reason?: LogoutReason) {
  // The same options go into the action and its tracking data, so the two can't disagree.
  // `satisfies` checks them against what `endSession` accepts.
  const options = { redirectAfterLogin, error, reason } satisfies LogoutOptions;
  return { type: AUTH_LOGOUT, ...options, meta: buildTrackMeta('Logged Out', options) } as const;
}

export function registerDevice(auth0UserId: string, deviceToken: string) {
  return { type: REGISTER_DEVICE, auth0UserId, deviceToken } as const;
}

export function unregisterDevice(auth0UserId: string) {
  return { type: UNREGISTER_DEVICE, auth0UserId } as const;
}
