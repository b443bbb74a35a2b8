import { Extension, type RawAnswer, type RawCoding } from '@/fhir';
import { codeOfOption, isEmptyAnswer, type QuestionItem } from '../model';
import { type AnswerKind, showsAll } from './answerKind';
import { filledFields } from './filledFields';

/**
 * The value of a select. For an option that the person typed, both fields hold its text, or only
 * `label` if the text is the code of another option.
 */
export type OptionAnswer = { value?: string; label?: string };
export type CheckboxAnswer = RawCoding & { checked?: boolean };
export type MedicationSuggestAnswer = {
  medicationCoding?: RawCoding | null;
  strengthAndFormat?: string;
  patientInstruction?: string;
};

function codingAnswer({ code, display }: RawCoding): RawAnswer | null {
  const isBlank = !`${code ?? ''}${display ?? ''}`.trim();
  return isBlank ? null : { valueCoding: filledFields({ code, display }) };
}

/** For inputs that have a place only for the options of the question. */
const isOffered = (answer: RawCoding, { options = [] }: QuestionItem) =>
  options.some((option) => codeOfOption(option) === codeOfOption(answer));

const coding: AnswerKind = {
  toFhir: codingAnswer,
  fromFhir: ({ valueCoding }) => valueCoding && { ...valueCoding },
  isShown: isOffered,
};

const checkbox: AnswerKind = {
  toFhir: ({ checked, ...option }: CheckboxAnswer) => (checked ? codingAnswer(option) : null),
  fromFhir: ({ valueCoding }): CheckboxAnswer | undefined =>
    valueCoding && { checked: true, ...valueCoding },
  isShown: isOffered,
};

function readOption({ valueCoding, valueString }: RawAnswer) {
  if (valueCoding) return { value: valueCoding.code, label: valueCoding.display };
  // Older responses have typed text, or the whole value of the select, in valueString.
  const isTyped = typeof valueString === 'string' && valueString !== '';
  return isTyped ? { value: valueString, label: valueString } : valueString || null;
}

const option: AnswerKind = {
  toFhir: ({ value, label }: OptionAnswer) => codingAnswer({ code: value, display: label }),
  fromFhir: readOption,
  // A select lists a choice that the question no longer offers as an entry of its own.
  isShown: showsAll,
};

const medicationSuggest: AnswerKind = {
  toFhir: ({ medicationCoding, ...details }: MedicationSuggestAnswer) => {
    if (isEmptyAnswer(medicationCoding)) return null;
    const { strengthAndFormat, patientInstruction } = details;
    const extension = Object.entries(filledFields({ strengthAndFormat, patientInstruction })).map(
      ([url, valueString]) => ({ url, valueString }),
    );
    return { valueCoding: filledFields({ ...medicationCoding, extension }) };
  },
  fromFhir: ({ valueCoding }): MedicationSuggestAnswer | null => {
    if (!valueCoding) return null;
    const { display, code, system } = valueCoding;
    return {
      medicationCoding: { display, code, system },
      strengthAndFormat: Extension.getExtensionValue(valueCoding, 'strengthAndFormat'),
      patientInstruction: Extension.getExtensionValue(valueCoding, 'patientInstruction'),
    };
  },
  isShown: showsAll,
};

export const optionKinds = {
  radio: coding,
  slider: coding,
  checkbox,
  // A choice that is no option of the question has a row of its own.
  'open-checkbox': { ...checkbox, isShown: showsAll },
  choice: option,
  'open-choice': option,
  'open-select': option,
  language: option,
  'search-select': option,
  'async-select': option,
  'checkbox-select': option,
  medicationSuggest,
};
