import { OrganizationPreferenceConfig } from '@/vocabulary';
import type { RootState } from '../store';
import { selectOrganizationPreference } from './appContextSelectors';

// In a file of their own, so that the first screen does without the preference rules.

export const selectLabPcrEnabled = () => (root: RootState) =>
  OrganizationPreferenceConfig.isCarnWellPcrEnabled(selectOrganizationPreference()(root));

export const selectLabVscEnabled = () => (root: RootState) =>
  OrganizationPreferenceConfig.isCarnWellVscEnabled(selectOrganizationPreference()(root));

export const selectLabSelfCollectionEnabled = () => (root: RootState) =>
  OrganizationPreferenceConfig.isCarnWellSelfCollectionEnabled(
    selectOrganizationPreference()(root),
  );
