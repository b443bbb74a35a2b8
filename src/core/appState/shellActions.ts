/*
 * Creates the shell's actions, with types taken from `appShellActionTypes`. Most carry just their
 * arguments, but `profileFetched` also derives an identify report from the profile, which
 * `analyticsTracker` forwards. Reducers and tests take their event types from these creators, so a
 * changed return type reaches them through the compiler.
 */
import type { AppErrorRecord } from './appErrorRecord';
import { appShellActionTypes as types } from './appShellActionTypes';
import type { UserProfile } from './userProfile';

export const shellActions = {
  keyboardShown: () => ({ type: types.keyboardShown }),
  keyboardHidden: () => ({ type: types.keyboardHidden }),
  setAppError: (error: AppErrorRecord) => ({ type: types.setAppError, error }),
  /** With `backgroundFetch` no loading indicator is shown. */
  fetchProfile: (
    resolve?: (profile: UserProfile) => void,
    reject?: (error: unknown) => void,
    backgroundFetch = false,
  ) => ({ type: types.fetchProfile, resolve, reject, backgroundFetch }),
  // The report is part of the action, so each dispatch identifies the user again, including after
  // a background fetch.
  profileFetched: (profile: UserProfile) => ({
    type: types.profileFetched,
    profile,
    meta: { analytics: { eventType: 'identify', eventPayload: identityOf(profile) } },
  }),
  profileFetchFailed: (error: AppErrorRecord) => ({ type: types.profileFetchFailed, error }),
  /** The back end rejected the token (401). Ends the loading indicator without showing an error. */
  profileFetchRefused: () => ({ type: types.profileFetchRefused }),
  userSignedOut: () => ({ type: types.userSignedOut }),
  setNetworkStatus: (status: boolean) => ({ type: types.setNetworkStatus, status }),
  checkAppVersion: (appName: string) => ({ type: types.checkAppVersion, appName }),
  setVersionSupported: (isSupported: boolean | undefined) => ({
    type: types.setVersionSupported,
    isSupported,
  }),
  queryCacheRestored: () => ({ type: types.queryCacheRestored }),
};

/**
 * Union of what the creators return; a creator added to `shellActions` joins it without further
 * changes.
 */
export type ShellAction = ReturnType<(typeof shellActions)[keyof typeof shellActions]>;

function identityOf({ userId, roles, organizationPreferences }: UserProfile) {
  // Takes the first organisation in the object's key order, which need not be the one the user is
  // acting for. Without preferences the default `{}` leaves it undefined.
  const [firstPreference] = Object.values(organizationPreferences ?? {});
  const tier = firstPreference?.tier?.code;
  // Spreading an undefined `tier` adds no key, so the trait is left out. `role`, by contrast,
  // stays as a key with the value undefined if the user has no roles.
  return { userId, traits: { role: roles?.[0], ...(tier && { tier }) } };
}
