/*
 * Builds the fields for the health card, MRN and employee ID, which share the patient's
 * `identifier` list and are told apart by `system`. The health card packs a region and a number
 * into one identifier value and unpacks it for the form; the other two store their text as it is.
 * All of them read and write through `storedIdentifier`.
 */
import { Identifier, Patient, type RawIdentifier } from '@/fhir';
import { trimPhn } from '@/questionnaire/model';
import { typeValidators } from '@/questionnaire/validators';
import type { FormValidation } from '../formBuilder/formValidations';
import { formMessages } from '../formMessages/formMessages';
import type { FormField } from './formField';
import { regionOptions } from './placeOptions';

/** `code` is a region's two letters or "none". `value` is the number of the health card. */
export type HealthCardFieldValue = { code?: string | null; value?: string };

/**
 * The value `none` is also what gets stored, and `parsePhnIdentifier` compares against it. If it
 * changed, identifiers stored earlier would no longer be read as this choice.
 */
export const noHealthCardOption = { label: 'No Health Card Number', value: 'none' };

const { phnIdentifier, hospitalPatientIdentifier, employeeId, phnDelimiter } = Identifier;

/**
 * Code `GL` with `12 3-4B` becomes `GL|1234b`, code `none` alone becomes `none`, and an answer
 * with neither part gives null.
 */
export function buildPhnIdentifier({ code, value }: HealthCardFieldValue): RawIdentifier | null {
  const card = Patient.buildPhnWithProvince(trimPhn(value), code);
  return card ? { system: phnIdentifier.system, value: card } : null;
}

export function parsePhnIdentifier({ value = '' }: RawIdentifier): HealthCardFieldValue {
  const [region = '', ...number] = value.split(phnDelimiter);
  if (region === noHealthCardOption.value) return { code: region };
  // `gl|123` gives region `GL` and number `123`. Further delimiters are put back into the number.
  // Without a delimiter, the whole text counts as the number and no region is set.
  return number.length > 0
    ? { code: region.toUpperCase(), value: number.join(phnDelimiter) }
    : { value: region.toUpperCase() };
}

/** Reads and writes a Patient's identifier of the given `system`. Writing undefined removes it. */
const storedIdentifier = (system: string) =>
  ({
    stateKey: 'identifier',
    getModelValue: ({ identifier }) => identifier?.find((one) => one.system === system),
    setModelValue: (patient, identifier) => {
      // `setIdentifier` works on the object it is given, so it gets a copy instead of `patient`.
      const changed = { ...patient };
      Identifier.setIdentifier(changed, identifier?.value, system);
      return changed;
    },
  }) satisfies Partial<FormField<never, RawIdentifier>>;

const checkCard = (check: (card: unknown) => unknown): FormValidation => ({
  type: 'phn',
  // Ignores the answer of its own question and takes the whole card from the form's values, so
  // that the check sees the region along with the number.
  validator: (_, { phn }) => Boolean(check(phn)),
});

export const buildHealthCardField = (): FormField<HealthCardFieldValue, RawIdentifier> => ({
  name: 'phn',
  label: 'PHN',
  layoutProps: { groupBorders: true },
  subQuestions: [
    {
      name: 'phn.code',
      label: formMessages.provinceTerritory,
      componentProps: {
        inputType: 'select',
        options: [noHealthCardOption, ...regionOptions],
        placeholder: formMessages.provinceTerritory,
      },
      layoutProps: { columnSpan: 3 },
    },
    {
      name: 'phn.value',
      label: formMessages.healthCardNumber,
      layoutProps: { columnSpan: 3 },
      validations: [checkCard(typeValidators.phn.requiredValue), checkCard(typeValidators.phn.phn)],
    },
  ],
  fromFieldValue: (card) => (card && buildPhnIdentifier(card)) ?? undefined,
  toFieldValue: (identifier) => identifier && parsePhnIdentifier(identifier),
  ...storedIdentifier(phnIdentifier.system),
});

const buildIdentifierField = (
  name: string,
  label: string,
  { system }: { system: string },
): FormField<string, RawIdentifier> => ({
  name,
  label,
  componentProps: { inputType: 'text' },
  fromFieldValue: (value) => (value ? { system, value } : undefined),
  toFieldValue: (identifier) => identifier?.value,
  ...storedIdentifier(system),
});

export const buildMrnField = () => buildIdentifierField('mrn', 'MRN', hospitalPatientIdentifier);
export const buildEmployeeIdField = () =>
  buildIdentifierField('employeeId', 'Employee ID', employeeId);
