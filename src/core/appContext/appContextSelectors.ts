/*
 * Reads the app context slice and joins it with the profile to find the preferences of the current
 * organisation. Each selector is a factory: call it once to get the function that takes the root
 * state.
 */
import type { OrganizationPreference } from '@/vocabulary';
import { selectUserProfile } from '../appState';
import type { RootState } from '../store';

/**
 * One shared object, so that repeated calls without features return the same reference and do not
 * look like a change.
 */
const noFeatures = {};

export const selectContextRole = () => (root: RootState) => root.get('appContext').get('role');

export const selectContextTaskId = () => (root: RootState) => root.get('appContext').get('taskId');

export const selectContextOrganization = () => (root: RootState) =>
  root.get('appContext').get('organization');

export const selectContextWorkflowRole = () => (root: RootState) =>
  root.get('appContext').get('workflowRole');

/**
 * Undefined while no organisation is chosen, and also if the profile has no preferences for it.
 */
export const selectOrganizationPreference = () => (root: RootState) => {
  const reference = selectContextOrganization()(root)?.reference;
  return reference ? selectUserProfile()(root).organizationPreferences?.[reference] : undefined;
};

export const selectOrganizationFeatures =
  () =>
  (root: RootState): NonNullable<OrganizationPreference['features']> =>
    selectOrganizationPreference()(root)?.features ?? noFeatures;
