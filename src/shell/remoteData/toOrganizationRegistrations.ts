/*
 * Builds one registration per found Patient, in the order of the results, with the Patient's
 * managing organization and those related Observations whose subject refers to that Patient.
 */
import { type RawPatient, type RawReference, type RawResource, Reference } from '@/fhir';
import type { OrganizationRegistration } from '@/state';
import { resourcesOfType } from './resourcesOfType';
import type { SearchResult } from './searchResults';

export function toOrganizationRegistrations({
  results = [],
  related,
}: SearchResult<RawPatient>): OrganizationRegistration[] {
  const observations = resourcesOfType<RawResource & { subject?: RawReference }>(
    related,
    'Observation',
  );
  // Without a managing organization the registration gets an empty reference, so readers must not
  // expect an id there.
  return results.map((patient) => ({
    patient: Reference.to(patient),
    organization: patient.managingOrganization ?? {},
    observations: observations.filter(
      ({ subject }) => Reference.getReferenceId(subject) === patient.id,
    ),
  }));
}
