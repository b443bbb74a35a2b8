/*
 * Combines the last check-in time, the organisations' windows and the locale into the current
 * expiry, and renders again when the status expires.
 */
import { useIntl } from 'react-intl';
import { selectUserProfile } from '@/core/appState';
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { selectOrganizationWindows, selectStatusDateTime } from '@/state';
import { getRiskStatusExpiry, type RiskStatusExpiry } from './getRiskStatusExpiry';
import { useAsTimePasses } from './useAsTimePasses';

const selectProfile = selectUserProfile();

/** Returns when the last status expires. Undefined in all editions but the maker's. */
export function useRiskStatusExpiry(): RiskStatusExpiry | undefined {
  const lastCheckIn = useAppSelector(selectStatusDateTime);
  const storedWindows = useAppSelector(selectOrganizationWindows);
  // Stored windows step in only while the profile has no preferences at all; an empty object
  // counts as loaded.
  const { organizationPreferences = storedWindows } = useAppSelector(selectProfile);
  const { locale } = useIntl();
  const readExpiry = () =>
    runtimeConfig.isDoveruzUdu && lastCheckIn
      ? getRiskStatusExpiry(lastCheckIn, { organizationPreferences }, locale)
      : undefined;

  // Called just for the new render at expiry. It watches a boolean because readExpiry builds a new
  // object on each call, which would look like a constant change.
  useAsTimePasses(() => readExpiry()?.hasExpired === true);
  return readExpiry();
}
