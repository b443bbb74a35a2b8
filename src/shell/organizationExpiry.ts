/*
 * Looks up the profile's preference for one organisation and converts it to hours; without an
 * entry, getTrelvoExpirationHours receives undefined.
 */
import type { UserProfile } from '@/core/appState';
import { getTrelvoExpirationHours } from '@/vocabulary';

export function getOrganizationExpiryHours(
  { organizationPreferences = {} }: UserProfile,
  organizationReference: string,
): number {
  return getTrelvoExpirationHours(organizationPreferences[organizationReference]);
}
