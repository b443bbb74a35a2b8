import { Extension, HumanName, PATIENT_IS_TREL_VO_EXT_URL, Patient, type RawPatient } from '@/fhir';

type Details = { firstName: string; lastName: string; email: string };

/** An organisation's Patient with the given details: a new one, or a changed copy of `current`. */
export function buildOrganizationPatient(
  { firstName, lastName, email }: Details,
  current: RawPatient = { resourceType: 'Patient' },
): RawPatient {
  const patient = new Patient({
    ...structuredClone(current),
    name: [{ ...new HumanName(firstName, lastName) }],
  });
  patient.email = email;
  return Extension.setExtension(patient.resource, {
    url: PATIENT_IS_TREL_VO_EXT_URL,
    valueBoolean: true,
  });
}
