import { ENABLE_WHEN_QUERY_EXT_URL, Extension, type RawAnswer, type RawEnableWhen } from '@/fhir';
import { AnswerConverter, buildSampleAnswer } from '../answers';
import { isEmptyAnswer, type QuestionItem } from '../model';
import type { QuestionnaireState } from './questionnaireState';

/** Returns the decision-support query whose result is compared instead of an answer. */
export function getEnableWhenQuery(condition: RawEnableWhen): string | undefined {
  return Extension.getExtensionValue(condition, ENABLE_WHEN_QUERY_EXT_URL);
}

/** Returns the answer that the condition requires, with the name of its field. */
export function expectedAnswer(condition: RawEnableWhen): [field: string, answer: unknown] | null {
  return Object.entries(condition).find(([field]) => field.startsWith('answer')) ?? null;
}

/** Returns the answers, in FHIR, to the question that the condition refers to. */
export function getAnswerForEnableWhen(
  { question: linkId = '' }: RawEnableWhen,
  { questions, answers }: Pick<QuestionnaireState, 'questions' | 'answers'>,
): RawAnswer[] | null {
  const question = questions.get(linkId);
  return question ? AnswerConverter.allToFhir(question, answers.get(linkId)) : null;
}

/**
 * Whether the answers meet a condition that has `hasAnswer` or names a boolean, string or coding.
 * A condition that names another type of answer is never met.
 */
export function matchEnableWhen(
  { hasAnswer, answerBoolean, answerString, answerCoding }: RawEnableWhen,
  answers: readonly RawAnswer[] | null | undefined,
): boolean {
  if (typeof hasAnswer === 'boolean') return hasAnswer !== isEmptyAnswer(answers);
  return Boolean(
    answers?.some(({ valueBoolean, valueString, valueCoding }) => {
      if (answerBoolean !== undefined) return valueBoolean === answerBoolean;
      if (answerString !== undefined) return valueString === String(answerString);
      return answerCoding?.code !== undefined && valueCoding?.code === answerCoding.code;
    }),
  );
}

/** Returns answers to `question` with which the condition is met. */
export function buildEnableWhenAnswer(
  condition: RawEnableWhen,
  question: QuestionItem,
): RawAnswer[] | null {
  if (condition.hasAnswer) return buildSampleAnswer(question);
  const [field, answer] = (condition.hasAnswer === undefined && expectedAnswer(condition)) || [];
  return field ? [{ [field.replace('answer', 'value')]: answer }] : null;
}
