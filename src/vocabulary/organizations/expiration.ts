import type { OrganizationPreference } from './organizationPreference';

/** Hours for which a check-in is accepted if the organisation has not set a number. */
export const ORGANIZATION_PREFERENCE_DEFAULT_EXPIRATION = 48;

export const ORGANIZATION_PREFERENCE_EXPIRATION_CODES = [
  { code: '24', display: '24 hrs' },
  { code: '36', display: '36 hrs' },
  { code: '48', display: '48 hrs' },
  { code: '120', display: '120 hrs' },
] as const;

/**
 * Returns the number of hours for which an organisation accepts a check-in, or the fallback if it
 * has set none. In a file of its own, since the first screen needs no other preference.
 */
export function getTrelvoExpirationHours<Fallback extends number | null = number>(
  preferences?: OrganizationPreference | null,
  fallback = ORGANIZATION_PREFERENCE_DEFAULT_EXPIRATION as Fallback,
): number | Fallback {
  const hours = Number.parseInt(preferences?.expiration?.code ?? '', 10);
  return Number.isNaN(hours) ? fallback : hours;
}
