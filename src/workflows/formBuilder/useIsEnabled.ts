import { use, useSyncExternalStore } from 'react';
import { useFormScope } from '@/core/forms';
import { isEnabled } from '@/questionnaire/engine';
import type { QuestionItem } from '@/questionnaire/model';
import { FormBuilderContext } from './formBuilderContext';
import type { FormQuestion } from './formQuestion';
import { valuesToAnswerMap } from './valuesToAnswerMap';

const noQuestions: ReadonlyMap<string, QuestionItem> = new Map();
const neverChanges = () => () => {};

/** Whether the question's conditions are met by the top-level answers of the form. */
export function useIsEnabled({ name, linkId = name, enableWhen }: FormQuestion): boolean {
  const { store } = useFormScope();
  const { data } = use(FormBuilderContext);
  const questions = data?.questionnaire?.questions ?? noQuestions;
  const isConditional = questions.get(linkId)?.isConditional ?? Boolean(enableWhen?.length);

  const isAsked = () => {
    const answers = valuesToAnswerMap(store.valueAt(store.model));
    return isEnabled(questions.get(linkId) ?? { linkId, enableWhen }, { questions, answers });
  };
  // Most questions have no conditions, and so need no subscription to the other answers.
  return useSyncExternalStore(
    isConditional ? (listener) => store.subscribe(store.model, listener) : neverChanges,
    isAsked,
  );
}
