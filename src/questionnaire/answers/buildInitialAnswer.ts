import type { QuestionItem } from '../model';
import { AnswerConverter } from './answerConverter';
import { buildEmptyAnswer } from './buildEmptyAnswer';

/** The form's first value: the questionnaire's `initial` answer, or else the empty answer. */
export function buildInitialAnswer(question: QuestionItem): unknown {
  const { initial } = question;
  return (
    AnswerConverter.shownFromFhir(question, initial && [initial]) ?? buildEmptyAnswer(question)
  );
}
