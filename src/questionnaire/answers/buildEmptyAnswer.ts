/*
 * Builds the blank form value of a question. `buildEmptyAnswer` picks the outer shape, and
 * `buildSingleEmptyAnswer` fills in one answer, either from a fixed list of field names or from
 * the question's members. Members go back through `buildEmptyAnswer`, so the two functions call
 * each other one level further down.
 */
import { type Answerable, answerForm, entryListTypes, membersOf } from './answerForm';

const emptyFields: Readonly<Record<string, readonly string[]>> = {
  bloodPressure: ['systolic', 'diastolic'],
  buttonizedCounter: ['value', 'unit'],
  customDuration: ['value', 'code'],
  diagram: ['diagram', 'coordinates'],
  dose: ['value', 'code'],
  duration: ['value', 'code'],
  frequency: ['value', 'code'],
  height: ['value', 'code'],
  medicationSuggest: ['medicationCoding', 'strengthAndFormat', 'patientInstruction'],
  period: ['start', 'end'],
  phone: ['value', 'use'],
  temperature: ['value', 'code'],
  unit: ['value', 'unit'],
  weight: ['value', 'code'],
  year: ['year'],
  yearMonth: ['year', 'month'],
  yearMonthDay: ['year', 'month', 'day'],
};

/** The value of one answer before anything is entered. For most input types, it is undefined. */
export function buildSingleEmptyAnswer(question: Answerable): unknown {
  const { inputType } = question;
  // `hasOwn` keeps inherited names such as `toString` from counting as input types in the table.
  if (Object.hasOwn(emptyFields, inputType)) {
    // The keys exist although their values are undefined: `year` gives `{ year: undefined }`, not
    // `{}`.
    return Object.fromEntries((emptyFields[inputType] ?? []).map((field) => [field, undefined]));
  }
  const members = [...(membersOf(question) ?? [])];
  if (members.length === 0) return undefined;
  return Object.fromEntries(
    members.map(([key, member]) => {
      if (member.isCompositeQuestion) {
        throw new Error(
          `Question ${member.linkId} repeats and has grandchildren. This is not supported.`,
        );
      }
      return [key, buildEmptyAnswer(member)];
    }),
  );
}

/** The form's value for a question that is not yet answered. */
export function buildEmptyAnswer(question: Answerable): unknown {
  const { inputType } = question;
  // Tested before the answer form, so checkboxes get an object whatever `answerForm` says.
  if (inputType === 'checkbox' || inputType === 'open-checkbox') return {};
  switch (answerForm(question)) {
    case 'single':
      return buildSingleEmptyAnswer(question);
    case 'entries':
      if (entryListTypes.includes(inputType)) return undefined;
      // The list starts with one blank entry, whose key and `id` must agree.
      return { e0: { id: 'e0', value: buildSingleEmptyAnswer(question) } };
    case 'options':
      return undefined;
  }
}
