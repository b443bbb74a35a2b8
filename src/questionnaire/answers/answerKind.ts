import type { RawAnswer } from '@/fhir';
import { isEmptyAnswer, type QuestionItem } from '../model';

/** Converts one kind of answer between the form and a response. */
export type AnswerKind = {
  /** Returns null if the value is empty or no valid answer. */
  toFhir: (value: never) => RawAnswer | null;
  fromFhir: (answer: RawAnswer) => unknown;
  /**
   * Whether the question's input can show a value that `fromFhir` has read. The options, units and
   * limits of a question may have changed since it was answered.
   */
  isShown: (value: never, question: QuestionItem) => boolean;
};

/** For the inputs that can show every value of their kind that is not empty. */
export const showsAll = (value: unknown) => !isEmptyAnswer(value);
