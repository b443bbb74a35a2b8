import { fromJS, is } from 'immutable';
import type { RawPatient } from '@/fhir';
import { isEmptyAnswer } from '@/questionnaire/model';
import type { FormQuestion } from '../formBuilder/formQuestion';

/** A question about a patient, with functions that convert its answer to and from the Patient. */
export type FormField<Answer = unknown, Stored = unknown> = FormQuestion & {
  /** Property of the Patient that holds the value. Defaults to the question's name. */
  stateKey?: string;
  fromFieldValue(answer: Answer | undefined): Stored | undefined;
  toFieldValue(stored: Stored | undefined): Answer | undefined;
  getModelValue?(patient: RawPatient): Stored | undefined;
  /** Returns the changed patient. If `patient` has no contacts, those of `fallback` are copied. */
  setModelValue?(
    patient: RawPatient,
    stored: Stored | undefined,
    fallback?: RawPatient,
  ): RawPatient;
};

const propertyOf = ({ stateKey, name }: FormField) => (stateKey ?? name) as keyof RawPatient;

/** Returns the answer that the form shows at first. */
export function readField(field: FormField, patient: RawPatient): unknown {
  const stored = field.getModelValue ? field.getModelValue(patient) : patient[propertyOf(field)];
  return field.toFieldValue(stored);
}

const isSame = (a: unknown, b: unknown) =>
  is(fromJS(a), fromJS(b)) || (isEmptyAnswer(a) && isEmptyAnswer(b));

/**
 * Writes an answer into the patient. If the answer was not changed, the stored value is kept,
 * including details that the field cannot show.
 */
export function writeField(
  field: FormField,
  patient: RawPatient,
  answer: unknown,
  fallback?: RawPatient,
): RawPatient {
  if (isSame(answer, readField(field, patient))) return patient;
  const stored = field.fromFieldValue(answer);
  if (field.setModelValue) return field.setModelValue(patient, stored, fallback);
  return { ...patient, [propertyOf(field)]: stored };
}
