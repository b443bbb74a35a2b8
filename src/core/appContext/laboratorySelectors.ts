import { OrganizationPreferenceConfig } from '@/vocabulary';
import type { RootState } from '../store';
import { selectOrganizationPreference } from './appContextSelectors';

// These selectors have their own file, so that `OrganizationPreferenceConfig` stays out of the code
// that the first screen loads.

export const selectLabPcrEnabled = () => (root: RootState) =>
  OrganizationPreferenceConfig.isCarnWellPcrEnabled(selectOrganizationPreference()(root));

export const selectLabVscEnabled = () => (root: RootState) =>
  OrganizationPreferenceConfig.isCarnWellVscEnabled(selectOrganizationPreference()(root));

export const selectLabSelfCollectionEnabled = () => (root: RootState) =>
  OrganizationPreferenceConfig.isCarnWellSelfCollectionEnabled(
    selectOrganizationPreference()(root),
  );
