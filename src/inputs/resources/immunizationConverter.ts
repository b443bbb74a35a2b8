/*
 * Builds new records from the form's value with `toFhir`, while changes to a stored record go
 * through `applyChanges`, which starts from that record so that fields unknown to the form
 * survive. Answers are derived by way of `fromFhir`, so the form and the answer show the same
 * label, month and note.
 */
import {
  CodeableConcept,
  getCFC,
  Immunization,
  type RawImmunization,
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
} from './resourceFields';

export type ImmunizationValue = {
  vaccineCode?: OptionAnswer | null;
  yearMonth?: YearMonth | null;
  note?: string | null;
};

const { resourceType } = Immunization;

/**
 * A missing id, patient or note leaves its field out. An incomplete month, such as a year alone,
 * gives an undefined `date`.
 */
function toFhir(value: ImmunizationValue, patient?: RawReference, id?: string): RawImmunization {
  const { value: code, label } = value.vaccineCode ?? {};
  return {
    ...(id && { id }),
    ...(patient && { patient }),
    status: 'completed',
    notGiven: false,
    vaccineCode: new CodeableConcept({ code, display: label, text: label }).toObject(),
    primarySource: true,
    ...(value.note && { note: [{ text: value.note }] }),
    date: yearMonthToFhir(value.yearMonth),
    resourceType,
  };
}

function fromFhir({ vaccineCode, date, note }: RawImmunization): ImmunizationValue {
  return {
    vaccineCode: vaccineCode && { value: getCFC(vaccineCode), label: textOfConcept(vaccineCode) },
    yearMonth: yearMonthFromFhir(date),
    note: note?.[0]?.text,
  };
}

function applyChanges(stored: RawImmunization, value: ImmunizationValue): RawImmunization {
  // With an unchanged code the stored concept is kept whole, including further codings that the
  // form does not hold.
  const isSameVaccine = value.vaccineCode?.value === getCFC(stored.vaccineCode);
  return {
    ...stored,
    vaccineCode: isSameVaccine ? stored.vaccineCode : toFhir(value).vaccineCode,
    date: withYearMonth(stored.date, value.yearMonth),
    note: withFirstNote(stored.note, value.note),
  };
}

/**
 * The id "tdap" gives the reference "Immunization/tdap", by which answers are matched to records.
 */
function fromFhirToImmunizationAnswer(resource: RawImmunization) {
  const { vaccineCode, yearMonth, note } = fromFhir(resource);
  return {
    yearMonth,
    immunization: vaccineCode?.label,
    note,
    reference: `${resourceType}/${resource.id}`,
  };
}

/**
 * Converts between the values of the immunization form, the FHIR resource and the questionnaire
 * answer.
 */
export const ImmunizationConverter = {
  toFhir,
  fromFhir,
  applyChanges,
  fromFhirToImmunizationAnswer,
};
