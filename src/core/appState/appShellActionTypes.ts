/**
 * Names the shell's actions in one place for creators and reducers. `as const` keeps each string a
 * literal type, so that a `switch` on `type` can narrow the action.
 */
export const appShellActionTypes = {
  keyboardShown: 'app/shell/keyboardShown',
  keyboardHidden: 'app/shell/keyboardHidden',
  setAppError: 'app/shell/setAppError',
  fetchProfile: 'app/shell/fetchProfile',
  profileFetched: 'app/shell/profileFetched',
  profileFetchFailed: 'app/shell/profileFetchFailed',
  profileFetchRefused: 'app/shell/profileFetchRefused',
  userSignedOut: 'app/shell/userSignedOut',
  setNetworkStatus: 'app/shell/setNetworkStatus',
  checkAppVersion: 'app/shell/checkAppVersion',
  setVersionSupported: 'app/shell/setVersionSupported',
  queryCacheRestored: 'app/shell/queryCacheRestored',
} as const;
