import { ANSWER_UPDATED_AT_EXT_URL, Extension, type RawQuestionnaireResponse } from '@/fhir';
import { AnswerConverter } from '../answers';
import type { QuestionItem } from '../model';
import { allItems } from './buildState';
import { isEnabled } from './isEnabled';
import type { Questionnaire } from './questionnaire';

/**
 * The questions that the person left without the answer that they once had, although they were
 * shown. A response keeps the time of an answer that was removed.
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
