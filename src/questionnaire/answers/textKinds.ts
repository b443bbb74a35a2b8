import type { RawAnswer, RawCoding, RawQuantity } from '@/fhir';
import type { AnswerKind } from './answerKind';

const toText = (value: unknown) =>
  typeof value === 'object' ? JSON.stringify(value) : String(value);

const quantityToString = ({ value, unit }: RawQuantity) =>
  value === undefined ? undefined : [value, unit].join(' ').trim();

const codingToString = ({ code, display }: RawCoding) => display || code;

/** Also reads quantities and codings, in case the question's type changed after the answer. */
export function readText({ valueString, valueQuantity, valueCoding }: RawAnswer) {
  if (valueString !== undefined) return valueString;
  return valueQuantity
    ? quantityToString(valueQuantity)
    : valueCoding && codingToString(valueCoding);
}

/** An empty string is also stored, because it means that the person deleted the earlier text. */
export const text: AnswerKind = {
  toFhir: (value: unknown) => ({ valueString: toText(value) }),
  fromFhir: readText,
  isShown: (value: unknown) => typeof value !== 'object',
};

export const textKinds = { text, string: text, password: text, postalCode: text, richtext: text };
