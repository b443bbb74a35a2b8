import { ENABLE_WHEN_QUERY_EXT_URL, Extension, type RawAnswer, type RawEnableWhen } from '@/fhir';
import { AnswerConverter, buildSampleAnswer } from '../answers';
import { isEmptyAnswer, type QuestionItem } from '../model';
import type { QuestionnaireState } from './questionnaireState';

/** The rule whose result decides in place of an answer. */
export function getEnableWhenQuery(condition: RawEnableWhen): string | undefined {
  return Extension.getExtensionValue(condition, ENABLE_WHEN_QUERY_EXT_URL);
}

/** The answer that the condition waits for, with its field's name. */
export function expectedAnswer(condition: RawEnableWhen): [field: string, answer: unknown] | null {
  return Object.entries(condition).find(([field]) => field.startsWith('answer')) ?? null;
}

/** The answers that the condition looks at, as a response holds them. */
export function getAnswerForEnableWhen(
  { question: linkId = '' }: RawEnableWhen,
  { questions, answers }: Pick<QuestionnaireState, 'questions' | 'answers'>,
): RawAnswer[] | null {
  const question = questions.get(linkId);
  return question ? AnswerConverter.allToFhir(question, answers.get(linkId)) : null;
}

/** Only a yes or no, a text and an option can be waited for. */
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

/** Answers to the question under which the condition holds. */
export function buildEnableWhenAnswer(
  condition: RawEnableWhen,
  question: QuestionItem,
): RawAnswer[] | null {
  if (condition.hasAnswer) return buildSampleAnswer(question);
  const [field, answer] = (condition.hasAnswer === undefined && expectedAnswer(condition)) || [];
  return field ? [{ [field.replace('answer', 'value')]: answer }] : null;
}
