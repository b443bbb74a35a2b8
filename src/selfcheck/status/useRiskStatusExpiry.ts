import { useIntl } from 'react-intl';
import { selectUserProfile } from '@/core/appState';
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { selectOrganizationWindows, selectStatusDateTime } from '@/state';
import { getRiskStatusExpiry, type RiskStatusExpiry } from './getRiskStatusExpiry';
import { useAsTimePasses } from './useAsTimePasses';

const selectProfile = selectUserProfile();

/** Until when the last check-in counts. Only in the maker's edition does a status expire. */
export function useRiskStatusExpiry(): RiskStatusExpiry | undefined {
  const lastCheckIn = useAppSelector(selectStatusDateTime);
  const storedWindows = useAppSelector(selectOrganizationWindows);
  const { organizationPreferences = storedWindows } = useAppSelector(selectProfile);
  const { locale } = useIntl();
  const readExpiry = () =>
    runtimeConfig.isDoveruzUdu && lastCheckIn
      ? getRiskStatusExpiry(lastCheckIn, { organizationPreferences }, locale)
      : undefined;

  useAsTimePasses(() => readExpiry()?.hasExpired === true);
  return readExpiry();
}
