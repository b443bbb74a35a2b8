import type { OrganizationPreference } from '@/vocabulary';

/** The signed-in account as the back end tells it. */
export type UserProfile = {
  userId?: string;
  email?: string;
  roles?: readonly string[];
  /** FHIR resources of the people the account acts for. */
  profiles?: readonly unknown[];
  tours?: readonly unknown[];
  /** By organisation reference. */
  organizationPreferences?: Record<string, OrganizationPreference>;
  [member: string]: unknown;
};
