import { Patient, type RawPatient } from '@/fhir';
import type { Collections } from './collections';
import type { Account } from './data/accounts';
import { type Organization, organizationReference } from './data/organizations';
import type { Resource } from './searchReply';

/** Changes to the returned wrapper also change the stored record. */
export const wrapPatient = (resource: Resource) => new Patient(resource as RawPatient);

/** The account's own Patients and those that its organisations keep for it. */
export function patientsOf({ userId }: Account, { patients }: Collections): Resource[] {
  return patients.filter((patient) => wrapPatient(patient).userId === userId);
}

/**
 * The profile is derived from the account's Patients. Joining or leaving an organisation therefore
 * changes only a Patient.
 */
export function profileOf(account: Account, collections: Collections) {
  const { userId, email, emailVerified, roles, tours } = account;
  const profiles = patientsOf(account, collections).filter(({ active }) => active !== false);
  const joined = profiles.flatMap((patient) =>
    collections.organizations.filter(
      ({ id }) => wrapPatient(patient).managingOrganization?.reference === `Organization/${id}`,
    ),
  );
  const byOrganization = <Value>(read: (organization: Organization) => Value) =>
    Object.fromEntries(joined.map((entry) => [`Organization/${entry.id}`, read(entry)]));

  return {
    userId,
    email,
    email_verified: emailVerified,
    roles,
    tours,
    profiles,
    organizations: joined.map(organizationReference),
    organizationPreferences: byOrganization(({ name, preference }) => ({
      orgName: name,
      ...preference,
    })),
    orgWorkflowRoles: byOrganization(({ workflowRoles }) => workflowRoles),
  };
}
