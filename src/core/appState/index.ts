export { type AppErrorRecord, isAppError } from './appErrorRecord';
export { appShellActionTypes } from './appShellActionTypes';
export { type AuthToken, authenticationReducer } from './authenticationReducer';
export { shellActions } from './shellActions';
export {
  selectAuthToken,
  selectHasCarePlanHomeFeature,
  selectIsDeveloperOrSupport,
  selectNetworkConnected,
  selectOverlayError,
  selectOverlayLoading,
  selectProfiles,
  selectQueryCacheRestored,
  selectRouteQuery,
  selectUserEmail,
  selectUserProfile,
  selectVersionSupported,
} from './shellSelectors';
export { shellSliceReducers } from './shellSliceReducers';
export { mergeOpenedItems, unreadFeedReducer } from './unreadFeedReducer';
export type { TourStatus, UserProfile, UserTour, WorkflowRole } from './userProfile';
export { waitForNetworkReturn } from './waitForNetworkReturn';
