/*
 * Turns a raw resource into a short text for people. toDisplayString picks a function from one
 * table by resourceType and hands it the whole resource. A type without a display function gives
 * '', while a known type whose text is missing can give undefined, so callers must be ready for
 * both.
 */
import type { RawCodeableConcept, RawHumanName } from './raw';

type Named = { name?: RawHumanName | readonly RawHumanName[] };
type Medication = {
  medicationCodeableConcept?: RawCodeableConcept;
  dosageInstruction?: readonly { asNeededBoolean?: boolean }[];
};
export type Displayable = { resourceType?: string };

export function displayHumanName(name: Named['name']): string {
  // Only a list has 'length', so this tells a list from a single name. An empty list gives
  // undefined and ends as ''.
  const first = name && 'length' in name ? name[0] : name;
  // The space stays when a part is missing: the family name Moreau alone gives ' Moreau'.
  return first ? `${(first.given ?? []).join(' ')} ${first.family ?? ''}` : '';
}

export const displayPatient = (patient: Named) => displayHumanName(patient.name);
export const displayRelatedPerson = (person: Named) => displayHumanName(person.name);
export const displayPractitioner = (practitioner: Named) => displayHumanName(practitioner.name);
export const displayQuestionnaire = ({ title }: { title?: string }) => title;
export const displayQuestionnaireResponse = (_response: object) => '';
export const displayProcedureRequest = (_request: object) => '';
export const displayOrganization = ({ name }: { name?: string }) => name;

function displayMedicationRequest(request: Medication): string | undefined {
  const text = request.medicationCodeableConcept?.text;
  // The first dosage instruction alone decides on the suffix, and without a text no suffix is
  // added.
  return text && request.dosageInstruction?.[0]?.asNeededBoolean ? `${text} (as needed)` : text;
}

// The display function of each resource type. It can read only the fields of that type.
const displays: Partial<Record<string, (resource: never) => string | undefined>> = {
  Patient: displayPatient,
  RelatedPerson: displayRelatedPerson,
  Practitioner: displayPractitioner,
  Questionnaire: displayQuestionnaire,
  QuestionnaireResponse: displayQuestionnaireResponse,
  ProcedureRequest: displayProcedureRequest,
  Organization: displayOrganization,
  PlanDefinition: displayQuestionnaire,
  MedicationRequest: displayMedicationRequest,
  Survey: displayOrganization,
  TrelvoCategory: ({ label }: { label?: string }) => label,
};

export function toDisplayString(resource: Displayable): string | undefined {
  const display = displays[resource.resourceType ?? ''];
  return display ? display(resource as never) : '';
}
