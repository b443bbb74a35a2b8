/*
 * Answers from the store whether a question is enabled, unconfirmed or expired, and finds
 * questions by link id. The lookup builds an array, so it goes through `createSelector`: unchanged
 * inputs then give the same array, and a component using it need not render again. The other
 * selectors return booleans, which compare by value and need no cache.
 */
import { createSelector } from 'reselect';
import type { FieldPath } from '@/core/forms';
import type { RootState } from '@/core/store';
import type { QuestionItem } from '@/questionnaire/model';
import { selectEnabledQuestions } from '../slice/enabledQuestions';
import { selectAnswerMetadata, selectQuestionnaire } from '../slice/qnrSelectors';

type OfForm = { form: FieldPath };
type OfQuestion = OfForm & { question: QuestionItem };

/** Functions that create the selectors with which a question's component reads the store. */
export const questionSelectors = {
  makeEnabledSelector:
    () =>
    (root: RootState, { form, question }: OfQuestion): boolean =>
      selectEnabledQuestions(form)(root).has(question.linkId),

  // One enabled question is enough. A missing or empty list gives false, which keeps the linked
  // item hidden.
  makeAnyLinkedEnabledSelector:
    () =>
    (root: RootState, { form, question }: OfQuestion): boolean =>
      question.linkedQuestionIds?.some((linkId) =>
        selectEnabledQuestions(form)(root).has(linkId),
      ) ?? false,

  /** The result has undefined in the place of an unknown link id. */
  makeQuestionsByIdsSelector: () =>
    createSelector(
      [
        (root: RootState, { form }: OfForm) => selectQuestionnaire(form)(root)?.questions,
        (_root: RootState, { ids }: OfForm & { ids: readonly string[] }) => ids,
      ],
      (questions, ids): (QuestionItem | undefined)[] => ids.map((id) => questions?.get(id)),
    ),

  // The question is bound first, so the selector itself needs just the form. Without metadata for
  // the answer, `isUnconfirmed` receives undefined and decides.
  makeConfirmationRequiredSelector:
    (question: QuestionItem) =>
    (root: RootState, { form }: OfForm): boolean =>
      question.isUnconfirmed(selectAnswerMetadata(form)(root)?.get(question.linkId)),

  makeExpiredSelector:
    (question: QuestionItem) =>
    (root: RootState, { form }: OfForm): boolean =>
      question.isExpired(selectAnswerMetadata(form)(root)?.get(question.linkId)),
};
