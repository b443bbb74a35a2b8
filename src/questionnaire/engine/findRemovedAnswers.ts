import { ANSWER_UPDATED_AT_EXT_URL, Extension, type RawQuestionnaireResponse } from '@/fhir';
import { AnswerConverter } from '../answers';
import type { QuestionItem } from '../model';
import { allItems } from './buildState';
import { isEnabled } from './isEnabled';
import type { Questionnaire } from './questionnaire';

/**
 * Returns the shown questions whose answer the person has removed. Their items in the response
 * have no answer, but still the time of the last change.
 */
export function findRemovedAnswers(
  { questions }: Questionnaire,
  response: RawQuestionnaireResponse,
): QuestionItem[] {
  const answers = new Map<string, unknown>();
  const emptied: QuestionItem[] = [];
  for (const item of allItems(response.item)) {
    const question = questions.get(item.linkId ?? '');
    if (!question) continue;
    if (item.answer?.length) {
      answers.set(question.linkId, AnswerConverter.allFromFhir(question, item.answer));
    } else if (Extension.getExtension(item, ANSWER_UPDATED_AT_EXT_URL)) {
      emptied.push(question);
    }
  }
  return emptied.filter(
    (question) => !question.hidden && isEnabled(question, { questions, answers }),
  );
}
