import { Map as ImmutableMap } from 'immutable';
import type { UnknownAction } from 'redux';
import { createFormReducer, type FormState } from '@/core/forms';

/** Where the answers lie in the store, by the link ids of their questions. */
export const QNR_FORM_MODEL = 'questionnaireResponse.forms.questionnaireResponse';

type QuestionnaireResponseForms = { forms: { questionnaireResponse: FormState } };

declare module '@/core/store/rootState' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: declaration merging needs an interface
  interface RootSlices {
    questionnaireResponse?: QuestionnaireResponseForms;
  }
}

const answersReducer = createFormReducer(QNR_FORM_MODEL, ImmutableMap());

export function questionnaireResponseFormsReducer(
  slice: QuestionnaireResponseForms | undefined,
  action: UnknownAction,
): QuestionnaireResponseForms {
  const current = action.type === 'tasks/closed' ? undefined : slice?.forms.questionnaireResponse;
  const answers = answersReducer(current, action);
  return slice?.forms.questionnaireResponse === answers
    ? slice
    : { forms: { questionnaireResponse: answers } };
}
