import {
  ContactPointSystem,
  Extension,
  HumanName,
  PATIENT_IS_TREL_VO_EXT_URL,
  type RawHumanName,
  type RawPatient,
  Telecom,
} from '@/fhir';

type Details = { firstName: string; lastName: string; email: string };

/**
 * An organisation's Patient with the given details: a new one, or a changed copy of `current`. The
 * copy keeps what the form does not show, such as the title, further given names and other names.
 */
export function buildOrganizationPatient(
  { firstName, lastName, email }: Details,
  current: RawPatient = { resourceType: 'Patient' },
): RawPatient {
  const patient = structuredClone(current);
  const [name, ...otherNames] = patient.name ?? [];
  patient.name = [changeName(name, firstName, lastName), ...otherNames];
  const contact = Telecom.getValue(patient.telecom, ContactPointSystem.email);
  if (contact?.value !== email) {
    Telecom.setValue(patient, ContactPointSystem.email, undefined, email, contact?.use);
  }
  return Extension.setExtension(patient, { url: PATIENT_IS_TREL_VO_EXT_URL, valueBoolean: true });
}

function changeName(name: RawHumanName = {}, firstName: string, lastName: string): RawHumanName {
  const { first, last } = HumanName.getStructuredName(name);
  if (first === firstName && last === lastName) return name;
  const given = [firstName, ...(name.given?.slice(1) ?? [])];
  return HumanName.getHumanNameWithDisplayText({ ...name, given, family: lastName });
}
