/*
 * Keeps one entry per form with what a questionnaire needs besides its answers. Loading, facts,
 * touched answers and changes of the task's response are merged into the form's entry, whereas a
 * newly built response replaces it. Validation leaves this slice alone and dispatches the errors
 * to the form instead.
 */
import { Map as ImmutableMap, OrderedMap } from 'immutable';
import { escapeKey, type FieldErrors, formActions } from '@/core/forms';
import { type SliceReducer, withCommands } from '@/core/store';
import { isEnabled, type QuestionnaireState } from '@/questionnaire/engine';
import { getErrors } from '@/questionnaire/validators';
import {
  type QnrAction,
  SET_FACTS,
  SET_QUESTIONNAIRE_RESPONSE_DATA,
  type TaskClosed,
  VALIDATE_QUESTIONNAIRE,
} from './qnrActions';
import { selectQuestionShapedState } from './qnrSelectors';
import type { QnrEntry, QnrSlice } from './qnrSlice';

export const qnrReducer: SliceReducer<QnrSlice, QnrAction | TaskClosed> = (
  slice = ImmutableMap(),
  event,
  root,
) => {
  // Handled before `change` is defined, because this event concerns all forms and has no `form` of
  // its own.
  if (event.type === 'tasks/closed') return slice.clear();

  // Merges shallowly into the form's entry and starts from an empty one if there is none. Fields
  // that `changes` does not return stay as they are.
  const change = (changes: (entry: QnrEntry) => Partial<QnrEntry>) =>
    slice.update(event.form, {}, (entry) => ({ ...entry, ...changes(entry) }));

  switch (event.type) {
    case SET_QUESTIONNAIRE_RESPONSE_DATA: {
      const { questionnaire, qnrResponseId, metadata, dslResults, subject } = event;
      // All six fields are written each time, so one that the event lacks becomes undefined, or
      // false for `prefilled`. `facts` and `taskResponse` survive. `prefilled` describes the
      // moment of loading: touching an answer later sets its `updatedAt` but does not alter the
      // flag.
      return change(() => ({
        questionnaire,
        questionnaireResponseId: qnrResponseId,
        answerMetadata: metadata,
        prefilled: metadata?.some((answer) => Boolean(answer?.updatedAt)) ?? false,
        dslResults,
        subject,
      }));
    }
    case SET_FACTS:
      return change(() => ({ facts: event.facts }));
    case 'qnr/TOUCH_ANSWER':
      return change(({ answerMetadata = OrderedMap() }) => ({
        answerMetadata: answerMetadata.update(event.linkId, {}, (answer) => ({
          ...answer,
          updatedAt: new Date(),
          confirmationRequired: false,
        })),
      }));
    case 'qnr/responseBuilt': {
      const { taskId, response } = event;
      // Uses `set` rather than `change`, so the questionnaire, metadata and facts of the previous
      // response disappear. They have to be stored after this event, not before it.
      return slice.set(event.form, { taskResponse: { taskId, response, submitLoading: false } });
    }
    case 'qnr/responseChanged': {
      const current = slice.get(event.form)?.taskResponse;
      // A save may finish after the form has moved on to another task. Its result is then dropped,
      // and returning the same slice signals no change.
      if (!current || current.taskId !== event.taskId) return slice;
      return change(() => ({ taskResponse: { ...current, ...event.changes } }));
    }
    case VALIDATE_QUESTIONNAIRE: {
      const state = event.questionnaireState ?? selectQuestionShapedState(event.form)(root);
      return withCommands(slice, ({ dispatch }) =>
        dispatch(formActions.setErrors(event.form, collectErrors(state))),
      );
    }
    default:
      return slice;
  }
};

function collectErrors(state: QuestionnaireState): FieldErrors {
  const errors: Record<string, string[]> = {};
  for (const [linkId, question] of state.questions) {
    // A question whose conditions are not met must not block the form, even if it is required and
    // empty.
    if (!isEnabled(question, state)) continue;
    // `getErrors` gets no metadata, because an unconfirmed answer is not a field error.
    // `AnswerConfirmation` shows the hint for such an answer.
    const found = getErrors(question, state.answers.get(linkId));
    if (found) errors[escapeKey(linkId)] = Object.keys(found);
  }
  return errors;
}
