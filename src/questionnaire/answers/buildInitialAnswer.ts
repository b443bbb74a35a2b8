import type { QuestionItem } from '../model';
import { AnswerConverter } from './answerConverter';

/** The form's first value: the questionnaire's `initial` answer, or else the empty answer. */
export function buildInitialAnswer(question: QuestionItem): unknown {
  return AnswerConverter.allFromFhir(question, question.initial && [question.initial]);
}
