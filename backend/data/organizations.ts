/**
 * Describes the sample organizations, with the preferences their members receive and the roles
 * they offer. `organizationReference` turns one into a reference that other resources can hold.
 */
export type Organization = {
  id: string;
  name: string;
  /** What members get in their profile's `organizationPreferences`. */
  preference: Record<string, unknown>;
  workflowRoles: { id: string; display: string }[];
};

export const northgateMining: Organization = {
  id: 'northgate-mining',
  name: 'Northgate Mining',
  preference: {
    expiration: { code: '24', display: '24 hrs' },
    features: { carnWellTesting: true },
    theme: { palette: { primary: { main: '#7a0019' } } },
    orgLogo: '/pictures/northgate-mining.svg',
  },
  workflowRoles: [{ id: 'northgate-employee', display: 'Employee' }],
};

/**
 * Has no theme or logo, and an empty `features`, so it covers the case of an organization with few
 * preferences.
 */
export const harbourSchools: Organization = {
  id: 'harbour-schools',
  name: 'Harbour Schools',
  preference: { expiration: { code: '120', display: '120 hrs' }, features: {} },
  workflowRoles: [{ id: 'harbour-volunteer', display: 'Volunteer' }],
};

export const organizations = [northgateMining, harbourSchools];

/**
 * For Harbour Schools the reference is `Organization/harbour-schools`, with the name as `display`.
 */
export function organizationReference({ id, name }: Organization) {
  return { reference: `Organization/${id}`, display: name };
}
