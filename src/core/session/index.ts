export { selectAuthToken } from '../appState';
export { accountHash } from './accountHash';
export {
  AUTH_LOGOUT,
  AUTH_SUCCESS,
  authSuccess,
  logout,
  REGISTER_DEVICE,
  registerDevice,
  UNREGISTER_DEVICE,
  unregisterDevice,
} from './authActions';
export { getBaseUrl, getLoginUrl } from './baseUrl';
export { checkVersionSaga } from './checkVersionSaga';
export { endSession, type LogoutOptions, LogoutReason } from './endSession';
export { fetchProfileSaga, requestProfile } from './fetchProfile';
export { isSignInRecordKey } from './isSignInRecordKey';
export { isLeavingForSignOut } from './leavingForSignOut';
export { useIsSignOutPaused } from './pausedSignOut';
export { profileSagas } from './profileSagas';
export { routeRequiresAuth, setProtectedRoutes } from './protectedRoutes';
export { restartWhenRestored } from './restartWhenRestored';
export { selectIsAuthenticated } from './selectIsAuthenticated';
export { sessionExpiredMessage } from './sessionExpiredMessage';
export { sessionSagas } from './sessionSagas';
export { SignInMode } from './signInMode';
export {
  clearUserData,
  onSignOut,
  restartWhenOtherTabSignsOut,
  signOutEverywhere,
} from './signOutEverywhere';
export { clearOutdatedSessionStorage, signOutMarkKey, watchForSignOut } from './signOutMark';
export { subjectOf } from './subjectOf';
