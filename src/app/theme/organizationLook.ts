import type { OrganizationLogo } from '@/shell/branding';
import { carnWellTheme } from '@/ui';
import type { OrganizationPreference } from '@/vocabulary';

export type PartnerLogos = { carnWellSolvaneLogo?: string; jzcSolvaneLogo?: string };

/** Returns undefined if the preference neither sets a theme nor has a feature that implies one. */
export function themeOptionsOf({ theme, features }: OrganizationPreference): object | undefined {
  if (theme && Object.keys(theme).length > 0) return theme;
  return features?.carnWellTesting ? carnWellTheme : undefined;
}

/** Returns undefined if the app must show its own logo. */
export function logoOf(
  { orgLogo, features }: OrganizationPreference,
  { carnWellSolvaneLogo, jzcSolvaneLogo }: PartnerLogos,
): OrganizationLogo | undefined {
  if (features?.useLogoForMasshead) return undefined;
  if (orgLogo) return orgLogo;
  if (features?.carnWellTesting) return carnWellSolvaneLogo;
  return features?.jzc ? jzcSolvaneLogo : undefined;
}
