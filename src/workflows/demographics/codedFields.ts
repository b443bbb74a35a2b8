/*
 * Builds fields that are answered by choosing one code from a fixed list. A shared helper supplies
 * the question and the conversion of its code. Gender is stored as a plain property of the
 * patient, contact method and role type go into extensions, and marital status is wrapped in a
 * concept with a display text.
 */
import {
  CodeableConcept,
  Extension,
  getCFC,
  PATIENT_PREFERRED_CONTACT_METHOD_URL,
  PATIENT_ROLE_TYPE_EXT_URL,
  type RawCodeableConcept,
} from '@/fhir';
import type { FormOption, FormQuestion } from '../formBuilder/formQuestion';
import { formMessages } from '../formMessages/formMessages';
import type { FormField } from './formField';

/** Creates a field to choose a code. A stored code that is not among the options is not shown. */
function codeField(
  question: Pick<FormQuestion, 'name' | 'label'>,
  inputType: 'radio' | 'select',
  options: readonly FormOption[],
): FormQuestion & Pick<FormField<string, string>, 'fromFieldValue' | 'toFieldValue'> {
  return {
    ...question,
    componentProps: { inputType, options },
    fromFieldValue: (code) => code || undefined,
    // Gender `other` is not on offer, for example, so it reads as undefined. `writeField` then
    // sees an untouched answer as unchanged and keeps the stored `other`.
    toFieldValue: (code) => (options.some(({ value }) => value === code) ? code : undefined),
  };
}

/**
 * `showUnknown` affects reading as well: without it, a stored `unknown` is not among the options
 * and shows no choice.
 */
export function buildGenderField({ showUnknown = false } = {}): FormField<string, string> {
  return codeField({ name: 'gender', label: 'Gender' }, 'radio', [
    { value: 'male', label: formMessages.male },
    { value: 'female', label: formMessages.female },
    ...(showUnknown ? [{ value: 'unknown', label: formMessages.decline }] : []),
  ]);
}

/** Reads and writes a code in the Patient's extension with this URL. */
const inExtension = (url: string) =>
  ({
    getModelValue: (patient) => Extension.getExtensionValue(patient, url),
    setModelValue: (patient, valueCode) => {
      // The `extension` list is copied because the calls below work on `changed` itself, and the
      // list would otherwise be shared with `patient`.
      const changed = { ...patient, extension: [...(patient.extension ?? [])] };
      if (valueCode) Extension.setExtension(changed, { url, valueCode });
      else Extension.removeExtension(changed, url);
      return changed;
    },
  }) satisfies Partial<FormField<string, string>>;

export const buildPreferredContactField = (): FormField<string, string> => ({
  ...codeField({ name: 'preferredContact', label: 'Preferred contact' }, 'select', [
    { value: 'phone', label: formMessages.phone },
    { value: 'email', label: formMessages.email },
  ]),
  ...inExtension(PATIENT_PREFERRED_CONTACT_METHOD_URL),
});

export const buildRoleTypeField = (): FormField<string, string> => ({
  ...codeField({ name: 'roleType', label: 'Role type' }, 'select', [
    { value: 'employee', label: formMessages.employee },
    { value: 'vendor', label: formMessages.vendor },
    { value: 'visitor', label: formMessages.visitor },
  ]),
  ...inExtension(PATIENT_ROLE_TYPE_EXT_URL),
});

/**
 * Both the choices and the display text of the stored concept come from this list, so they stay in
 * step.
 */
export const maritalStatusCodes = [
  { code: 'A', display: 'Annulled' },
  { code: 'D', display: 'Divorced' },
  { code: 'I', display: 'Interlocutory' },
  { code: 'L', display: 'Legally Separated' },
  { code: 'M', display: 'Married' },
  { code: 'P', display: 'Polygamous' },
  { code: 'S', display: 'Never Married' },
  { code: 'T', display: 'Domestic Partner' },
  { code: 'U', display: 'Unmarried' },
  { code: 'W', display: 'Widowed' },
];

export function buildMaritalStatusField(): FormField<string, RawCodeableConcept> {
  const options = maritalStatusCodes.map(({ code, display }) => ({ value: code, label: display }));
  // `toFieldValue` is set aside because it expects a bare code, whereas the patient holds a
  // concept. The version below extracts the code first.
  const { toFieldValue, ...field } = codeField(
    { name: 'maritalStatus', label: 'Marital Status' },
    'select',
    options,
  );
  return {
    ...field,
    fromFieldValue: (code) => (code ? new CodeableConcept(code, maritalStatusCodes) : undefined),
    toFieldValue: (concept) => toFieldValue(getCFC(concept)),
  };
}
