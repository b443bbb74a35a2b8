import type { RawAnswer } from '@/fhir';

/** How one kind of answer lies in the form, and how in a response. */
export type AnswerKind = {
  /** Gives null for what is no answer. */
  toFhir: (value: never) => RawAnswer | null;
  fromFhir: (answer: RawAnswer) => unknown;
};
