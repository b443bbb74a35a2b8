/*
 * Reads the questionnaire slice and the form's answers from the store. Simple selectors return a
 * field of a form's entry as it is stored, and `selectQuestionShapedState` joins the fields with
 * the answers into the state that the engine works on. Selectors that build new values go through
 * `perForm`, so that callers with the same form share one cached result.
 */
import { Map as ImmutableMap, isMap } from 'immutable';
import { createSelector } from 'reselect';
import { type FieldPath, selectFormValue } from '@/core/forms';
import type { RootState } from '@/core/store';
import { percentComplete, type QuestionnaireState } from '@/questionnaire/engine';
import { type AnswerMetadata, type QuestionItem, toJS } from '@/questionnaire/model';
import { perForm } from './perForm';
import type { QnrEntry } from './qnrSlice';

/**
 * Gives undefined if the slice, the form's entry or the field is missing. Otherwise it returns the
 * stored reference itself, which lets `createSelector` detect changes by identity.
 */
const selectFromEntry =
  <Key extends keyof QnrEntry>(key: Key) =>
  (form: FieldPath) =>
  (root: RootState): QnrEntry[Key] =>
    root.get('qnr')?.get(form)?.[key];

export const selectQuestionnaire = selectFromEntry('questionnaire');
export const selectAnswerMetadata = selectFromEntry('answerMetadata');
export const selectQuestionnaireResponseId = selectFromEntry('questionnaireResponseId');
export const selectSubject = selectFromEntry('subject');
export const selectFacts = selectFromEntry('facts');

/**
 * Returns the response only to the task that it belongs to. If the form holds the response of task
 * A, a view that asks for task B gets undefined.
 */
export const selectTaskResponse =
  (form: FieldPath, taskId: string | undefined) => (root: RootState) => {
    const found = selectFromEntry('taskResponse')(form)(root);
    return found?.taskId === taskId ? found : undefined;
  };

/**
 * These stand in for missing data, so that the engine's state has questions, answers and metadata
 * even before a questionnaire is loaded. `dslResults` has no such default and may be undefined.
 */
const noQuestions = new Map<string, QuestionItem>();
const noAnswers = ImmutableMap<string, unknown>();
const noMetadata = ImmutableMap<string, AnswerMetadata>();

const selectAnswers = (form: FieldPath) => (root: RootState) => {
  const answers = selectFormValue(root, form);
  // The form's value may be absent or something other than an Immutable map, and the cast is valid
  // only after this check.
  return isMap(answers) ? (answers as ImmutableMap<string, unknown>) : noAnswers;
};

/** The form's questions and answers in the shape that the questionnaire engine needs. */
export const selectQuestionShapedState = perForm((form) =>
  createSelector(
    [
      selectQuestionnaire(form),
      selectAnswers(form),
      selectAnswerMetadata(form),
      selectFromEntry('dslResults')(form),
    ],
    (questionnaire, answers, metadata = noMetadata, dslResults): QuestionnaireState => ({
      questions: questionnaire?.questions ?? noQuestions,
      answers,
      metadata,
      dslResults,
    }),
  ),
);

/**
 * Without a questionnaire there is nothing to measure, so the result is 0.
 */
export const selectPercentComplete = perForm((form) =>
  createSelector(
    [selectQuestionnaire(form), selectQuestionShapedState(form)],
    (questionnaire, state) => (questionnaire ? percentComplete(questionnaire, state) : 0),
  ),
);

type ReviewAnswer = Record<string, { value?: { checked?: boolean } }>;

/** Whether the person has ticked the `ReviewConfirmation` of a single-page questionnaire. */
export const selectReviewed = (form: FieldPath) => (root: RootState) => {
  const boxes = toJS(selectFormValue(root, `${form}.reviewed`)) as ReviewAnswer | undefined;
  // One ticked box is enough: `{ a: { value: { checked: true } }, b: {} }` gives true. Without
  // boxes the result is false.
  return Object.values(boxes ?? {}).some((box) => box.value?.checked);
};
