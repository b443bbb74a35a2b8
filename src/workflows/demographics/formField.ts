import { fromJS, is } from 'immutable';
import type { RawPatient } from '@/fhir';
import { isEmptyAnswer } from '@/questionnaire/model';
import type { FormQuestion } from '../formBuilder/formQuestion';

/** A question about a person, with the way of its answer into the person's record and back. */
export type FormField<Answer = unknown, Stored = unknown> = FormQuestion & {
  /** The record's property, where it is not the question's name. */
  stateKey?: string;
  fromFieldValue(answer: Answer | undefined): Stored | undefined;
  toFieldValue(stored: Stored | undefined): Answer | undefined;
  getModelValue?(patient: RawPatient): Stored | undefined;
  /** Gives the record to go on with. The contacts of `fallback` serve a record without any. */
  setModelValue?(
    patient: RawPatient,
    stored: Stored | undefined,
    fallback?: RawPatient,
  ): RawPatient;
};

const propertyOf = ({ stateKey, name }: FormField) => (stateKey ?? name) as keyof RawPatient;

/** What the form holds at first. */
export function readField(field: FormField, patient: RawPatient): unknown {
  const stored = field.getModelValue ? field.getModelValue(patient) : patient[propertyOf(field)];
  return field.toFieldValue(stored);
}

const isSame = (a: unknown, b: unknown) =>
  is(fromJS(a), fromJS(b)) || (isEmptyAnswer(a) && isEmptyAnswer(b));

/** What the person left as it was stays in the record, also what the field cannot show. */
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
