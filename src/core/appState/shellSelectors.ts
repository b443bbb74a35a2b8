import { createSelector } from 'reselect';
import { UserRole } from '@/vocabulary';
import { parseQuery } from '../query';
import { type RootState, selectLocation } from '../store';
import type { AuthToken } from './authenticationReducer';
import type { UserProfile } from './userProfile';

const noProfile: UserProfile = {};

export const selectAuthToken =
  () =>
  (root: RootState): AuthToken =>
    root.get('authentication').get('token');

export const selectOverlayError = () => (root: RootState) => root.get('overlay').get('error');

export const selectOverlayLoading = () => (root: RootState) => root.get('overlay').get('loading');

export const selectUserProfile =
  () =>
  (root: RootState): UserProfile =>
    root.get('user').get('profile') ?? noProfile;

export const selectProfiles = () => (root: RootState) => selectUserProfile()(root).profiles;

export const selectUserEmail = () => (root: RootState) => selectUserProfile()(root).email;

export const selectIsDeveloperOrSupport =
  () =>
  (root: RootState): boolean => {
    const { roles = [] } = selectUserProfile()(root);
    return roles.includes(UserRole.developer) || roles.includes(UserRole.support);
  };

export const selectHasCarePlanHomeFeature =
  () =>
  (root: RootState): boolean => {
    const { organizationPreferences = {} } = selectUserProfile()(root);
    return Object.values(organizationPreferences).some(({ features }) => features?.carePlanHome);
  };

export const selectNetworkConnected =
  () =>
  (root: RootState): boolean =>
    root.get('network').get('connected');

export const selectVersionSupported = () => (root: RootState) =>
  root.get('appState').get('versionSupported');

export const selectQueryCacheRestored = () => (root: RootState) =>
  root.get('appState').get('queryCacheRestored');

/** The query parameters of the current URL. Of a repeated parameter, the first value counts. */
export const selectRouteQuery = () =>
  createSelector([selectLocation], ({ search }) => parseQuery(search));
