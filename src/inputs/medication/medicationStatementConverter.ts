/*
 * Translates a medication statement between its FHIR form and the flat value that the form edits.
 * Reading takes the first dosage and the first note. Writing goes through `applyChanges` in both
 * cases: `toFhir` builds a bare statement and hands it over, while an edit passes the stored
 * resource, so that data the form does not show survives.
 */
import {
  MedicationStatement,
  MedicationStatementStatus,
  MedicationStatementTaken,
  type RawMedicationStatement,
  type RawReference,
} from '@/fhir';
import type { OptionAnswer } from '@/questionnaire/answers';
import {
  textOfConcept,
  withFirstNote,
  withYearMonth,
  type YearMonth,
  yearMonthFromFhir,
  yearMonthToFhir,
} from '../resources/resourceFields';
import {
  conceptToOption,
  type DosageValue,
  MedicationDosageConverter,
  optionToConcept,
} from './medicationDosageConverter';

export type MedicationStatementValue = DosageValue & {
  id?: string;
  /** `value` is the id of the product in the medication database, or the typed name. */
  medicationName?: OptionAnswer | null;
  effectiveStartDate?: YearMonth | null;
  /**
   * Derived when read, and decides on writing whether an end date is kept.
   */
  medicationIsActive?: boolean;
  effectiveEndDate?: YearMonth | null;
  notes?: string | null;
};

const { resourceType } = MedicationStatement;

function fromFhir(resource: RawMedicationStatement | undefined): MedicationStatementValue | null {
  // Without a resource there is no value, which differs from a value with empty fields.
  if (!resource) return null;
  const { start, end } = resource.effectivePeriod ?? {};
  // The statement counts as active if its period has no end, which includes a resource without any
  // period. The date itself is not compared with today.
  return {
    id: resource.id,
    medicationName: conceptToOption(resource.medicationCodeableConcept),
    effectiveStartDate: yearMonthFromFhir(start),
    effectiveEndDate: yearMonthFromFhir(end),
    medicationIsActive: !end,
    notes: resource.note?.[0]?.text,
    ...MedicationDosageConverter.fromFhir(resource.dosage?.[0]),
  };
}

function toFhir(
  value: MedicationStatementValue | null | undefined,
  subject: RawReference | undefined,
): RawMedicationStatement | null {
  // A statement needs a subject, so without one nothing is created even if the form is filled in.
  if (!value || !subject) return null;
  // `id` is left out entirely if it is empty. Both status fields start as unknown because the form
  // value has no field for them.
  const statement = {
    resourceType,
    ...(value.id && { id: value.id }),
    status: MedicationStatementStatus.unknown,
    taken: MedicationStatementTaken.unknown,
    subject,
  };
  // The bare statement has no concept, period, note or dosage, so `applyChanges` builds them all
  // from the value.
  return applyChanges(statement, value);
}

function applyChanges(
  stored: RawMedicationStatement,
  value: MedicationStatementValue,
): RawMedicationStatement {
  const { medicationCodeableConcept: concept, effectivePeriod: period } = stored;
  const storedName = conceptToOption(concept);
  const name = value.medicationName ?? {};
  // Two missing names do not count as the same drug. Otherwise a new statement would keep its
  // undefined concept.
  const isSameDrug = storedName !== undefined && storedName.value === name.value;
  // Dosages of the previous drug do not apply to the new one.
  const [dosage, ...furtherDosages] = storedName && !isSameDrug ? [] : (stored.dosage ?? []);
  // The spread comes first, so that fields unknown to the form are kept and the edited ones
  // replace theirs. With stored dosages A and B, the same drug gives the changed A followed by B,
  // and another drug gives one new dosage. An active medication loses its end even if the value
  // still has an end date.
  return {
    ...stored,
    medicationCodeableConcept: isSameDrug ? concept : optionToConcept(name),
    effectivePeriod: {
      ...period,
      start: withYearMonth(period?.start, value.effectiveStartDate),
      end: value.medicationIsActive
        ? undefined
        : withYearMonth(period?.end, value.effectiveEndDate),
    },
    note: withFirstNote(stored.note, value.notes),
    dosage: [
      dosage
        ? MedicationDosageConverter.applyChanges(dosage, value)
        : MedicationDosageConverter.toFhir(value),
      ...furtherDosages,
    ],
  };
}

/**
 * Goes through the `MedicationStatement` class to use its computed dose and dates. `resourceType`
 * follows the spread, so it wins over the one in the resource.
 */
function fromFhirToMedicationAnswer(resource: RawMedicationStatement) {
  const statement = new MedicationStatement({ ...resource, resourceType });
  return {
    medication: textOfConcept(statement.medicationCodeableConcept),
    dose: statement.doseDisplay,
    effectiveStartDate: statement.effectiveStartDate,
    effectiveEndDate: statement.effectiveEndDate,
    reference: `${resourceType}/${resource.id}`,
  };
}

/**
 * Converts between the values of the medication form, the FHIR resource and the questionnaire
 * answer.
 */
export const MedicationStatementConverter = {
  fromFhir,
  toFhir,
  applyChanges,
  effectiveDateFromFhir: yearMonthFromFhir,
  effectiveDateToFhir: yearMonthToFhir,
  fromFhirToMedicationAnswer,
};
