import type { RawAnswer, RawCoding, RawQuantity } from '@/fhir';
import type { AnswerKind } from './answerKind';

const toText = (value: unknown) =>
  typeof value === 'object' ? JSON.stringify(value) : String(value);

const quantityToString = ({ value, unit }: RawQuantity) =>
  value === undefined ? undefined : [value, unit].join(' ').trim();

const codingToString = ({ code, display }: RawCoding) => display || code;

/** The question may have asked for something else when it was answered. */
export function readText({ valueString, valueQuantity, valueCoding }: RawAnswer) {
  if (valueString !== undefined) return valueString;
  return valueQuantity
    ? quantityToString(valueQuantity)
    : valueCoding && codingToString(valueCoding);
}

/** Empty text is an answer too: the person took back what stood there. */
export const text: AnswerKind = {
  toFhir: (value: unknown) => ({ valueString: toText(value) }),
  fromFhir: readText,
};

export const textKinds = { text, string: text, password: text, postalCode: text, richtext: text };
