import type { OrganizationPreference, UserProfile } from '@/core/appState';

/** How long a check-in counts for organisations that set no time of their own. */
export const ORGANIZATION_PREFERENCE_DEFAULT_EXPIRATION = 48;

/** The hours for which an organisation accepts a check-in. */
export function getTrelvoExpirationHours(preference?: OrganizationPreference): number {
  const { code = '' } = (preference?.expiration ?? {}) as { code?: string };
  const hours = Number.parseInt(code, 10);
  return Number.isNaN(hours) ? ORGANIZATION_PREFERENCE_DEFAULT_EXPIRATION : hours;
}

export function getOrganizationExpiryHours(
  { organizationPreferences = {} }: UserProfile,
  organizationReference: string,
): number {
  return getTrelvoExpirationHours(organizationPreferences[organizationReference]);
}
