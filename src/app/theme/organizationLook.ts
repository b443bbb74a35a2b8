import type { OrganizationLogo } from '@/shell/branding';
import { carnWellTheme } from '@/ui';
import type { OrganizationPreference } from '@/vocabulary';

export type PartnerLogos = { carnWellSolvaneLogo?: string; jzcSolvaneLogo?: string };

/** Undefined when the preference asks for no theme. */
export function themeOptionsOf({ theme, features }: OrganizationPreference): object | undefined {
  if (theme && Object.keys(theme).length > 0) return theme;
  return features?.carnWellTesting ? carnWellTheme : undefined;
}

/** Undefined when the app's own logo is to show. */
export function logoOf(
  { orgLogo, features }: OrganizationPreference,
  { carnWellSolvaneLogo, jzcSolvaneLogo }: PartnerLogos,
): OrganizationLogo | undefined {
  if (features?.useLogoForMasshead) return undefined;
  if (orgLogo) return orgLogo;
  if (features?.carnWellTesting) return carnWellSolvaneLogo;
  return features?.jzc ? jzcSolvaneLogo : undefined;
}
