import type { FieldPath } from '@/core/forms';
import type { RawQuestionnaireResponse } from '@/fhir';
import type { QuestionnaireState } from '@/questionnaire/engine';
import type { QnrEntry, QuestionnaireFacts, TaskResponse } from './qnrSlice';

export const SET_QUESTIONNAIRE_RESPONSE_DATA =
  'app/components/Questionnaire/SET_QUESTIONNAIRE_RESPONSE_DATA';
export const VALIDATE_QUESTIONNAIRE = 'app/components/Questionnaire/VALIDATE_QUESTIONNAIRE';
export const SET_FACTS = 'app/components/Questionnaire/SET_FACTS';

export type QnrAction =
  | ({ type: typeof SET_QUESTIONNAIRE_RESPONSE_DATA; form: FieldPath } & LoadedResponse)
  | { type: typeof SET_FACTS; form: FieldPath; facts: QuestionnaireFacts }
  | {
      type: typeof VALIDATE_QUESTIONNAIRE;
      form: FieldPath;
      questionnaireState?: QuestionnaireState;
    }
  | ReturnType<typeof touchAnswer | typeof responseBuilt | typeof responseChanged>;

type LoadedResponse = Pick<QnrEntry, 'questionnaire' | 'dslResults' | 'subject'> & {
  qnrResponseId?: string;
  metadata?: QnrEntry['answerMetadata'];
};

/**
 * Stores the questionnaire and the metadata of a loaded response. If `response` is missing, removes
 * both from the store.
 */
export function setQuestionnaireResponseData(
  form: FieldPath,
  response: LoadedResponse = {},
): QnrAction {
  return { type: SET_QUESTIONNAIRE_RESPONSE_DATA, form, ...response };
}

export function setQuestionnaireFacts(form: FieldPath, facts: QuestionnaireFacts): QnrAction {
  return { type: SET_FACTS, form, facts };
}

/** Validates all answers and sets the errors of the form's fields. */
export function validateQuestionnaire(
  form: FieldPath,
  questionnaireState?: QuestionnaireState,
): QnrAction {
  return { type: VALIDATE_QUESTIONNAIRE, form, questionnaireState };
}

/** Records that the person has just given or confirmed the answer. */
export function touchAnswer(form: FieldPath, linkId: string) {
  return { type: 'qnr/TOUCH_ANSWER', form, linkId } as const;
}

/** The response replaces the one that the form was for. */
export function responseBuilt(
  form: FieldPath,
  taskId: string | undefined,
  response: RawQuestionnaireResponse,
) {
  return { type: 'qnr/responseBuilt', form, taskId, response } as const;
}

/** Changes nothing if the form is for another task by now. */
export function responseChanged(
  form: FieldPath,
  taskId: string | undefined,
  changes: Partial<TaskResponse>,
) {
  return { type: 'qnr/responseChanged', form, taskId, changes } as const;
}

/** Empties the forms of all task views. Their components may have been removed long before. */
export function taskClosed() {
  return { type: 'tasks/closed' } as const;
}

export type TaskClosed = ReturnType<typeof taskClosed>;
