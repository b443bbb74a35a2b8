import type { QuestionItem } from '../model';
import { AnswerConverter } from './answerConverter';

/** What the form holds at first: the answer that the questionnaire suggests, if there is one. */
export function buildInitialAnswer(question: QuestionItem): unknown {
  return AnswerConverter.allFromFhir(question, question.initial && [question.initial]);
}
