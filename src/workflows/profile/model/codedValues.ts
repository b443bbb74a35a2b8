/*
 * Converts two coded answers of the profile form, gender identity and testing frequency, to and
 * from their FHIR shape, and holds the options for them and for sex at birth. The form holds a
 * testing frequency as one number, so tests that do not repeat need a number of their own, -1.
 * Both sides of the frequency conversion and the option list share that number and have to agree
 * on it.
 */
import type { RawCodeableConcept } from '@/fhir';
import type { Message } from '@/ui';
import { GENDER_IDENTITY_CODES, type TestingFrequency } from '@/vocabulary';
import { testingFrequencyMessages } from '../../formMessages/testingFrequencyMessages';

export type CodedOption = { code: string; display: string };

export const SEX_AT_BIRTH_OPTIONS = [
  { code: 'male', display: 'Male' },
  { code: 'female', display: 'Female' },
  { code: 'unknown', display: 'Decline to State' },
] as const;

export const GENDER_IDENTITY_OPTIONS = (
  ['male', 'female', 'non-binary', 'non-disclose'] as const
).map((code) => GENDER_IDENTITY_CODES[code]);

export function genderIdentityToFhir(
  option?: Partial<CodedOption> | null,
): RawCodeableConcept | undefined {
  const { code, display } = option ?? {};
  return code ? { coding: [{ code, display }], text: display } : undefined;
}

const oneTime = -1;

/** Options for the time between two tests. `code` is the number of hours. */
export const TESTING_FREQUENCY_OPTIONS: readonly {
  code: number | null;
  display: string | Message;
}[] = [
  { code: null, display: testingFrequencyMessages.noFrequency },
  { code: oneTime, display: testingFrequencyMessages.nonRepeating },
  { code: 1, display: 'One hour (internal use only)' },
  { code: 24, display: testingFrequencyMessages.day1 },
  ...[2, 3, 4, 5, 6, 7, 8, 9, 10].map((day) => ({
    code: 24 * day,
    display: { ...testingFrequencyMessages.day, values: { day, hours: 24 * day } },
  })),
];

export type TestingFrequencyValue = { value?: number | null };

export function testingFrequencyFromFhir(
  frequency?: TestingFrequency | null,
): TestingFrequencyValue {
  if (!frequency) return { value: null };
  // A repeating frequency without a duration reads as null, the same as no frequency. For example,
  // a duration of 48 gives 48, while `repeating: false` gives -1 whatever the duration.
  return { value: frequency.repeating ? (frequency.duration?.value ?? null) : oneTime };
}

export function testingFrequencyToFhir(
  chosen?: TestingFrequencyValue | null,
): TestingFrequency | null {
  const value = chosen?.value;
  // Zero ends here together with null and undefined, so a repeating frequency never gets a
  // duration of 0 hours.
  if (!value) return null;
  if (value === oneTime) return { repeating: false };
  return { repeating: true, duration: { code: 'h', unit: 'hours', value } };
}
