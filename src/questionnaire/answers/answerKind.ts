import type { RawAnswer } from '@/fhir';

/** Converts one kind of answer between the form and a response. */
export type AnswerKind = {
  /** Returns null if the value is empty or no valid answer. */
  toFhir: (value: never) => RawAnswer | null;
  fromFhir: (answer: RawAnswer) => unknown;
};
