import { use, useSyncExternalStore } from 'react';
import { useFormScope } from '@/core/forms';
import { isEnabled } from '@/questionnaire/engine';
import type { QuestionItem } from '@/questionnaire/model';
import { FormBuilderContext } from './formBuilderContext';
import type { FormQuestion } from './formQuestion';
import { valuesToAnswerMap } from './valuesToAnswerMap';

type Conditional = Pick<FormQuestion, 'enableWhen'> & { linkId: string };

const noQuestions: ReadonlyMap<string, QuestionItem> = new Map();
const neverChanges = () => () => {};

/**
 * Returns a function that tells whether a question's conditions are met by the present top-level
 * answers of the form. Only then the question is shown, and only then its errors count.
 */
export function useEnabledCheck(): (question: Conditional) => boolean {
  const { store } = useFormScope();
  const { data } = use(FormBuilderContext);
  const questions = data?.questionnaire?.questions ?? noQuestions;
  return (question) => {
    const answers = valuesToAnswerMap(store.valueAt(store.model));
    return isEnabled(questions.get(question.linkId) ?? question, { questions, answers });
  };
}

/** Whether the question's conditions are met. */
export function useIsEnabled({ name, linkId = name, enableWhen }: FormQuestion): boolean {
  const { store } = useFormScope();
  const { data } = use(FormBuilderContext);
  const isMet = useEnabledCheck();
  const isConditional =
    data?.questionnaire?.questions.get(linkId)?.isConditional ?? Boolean(enableWhen?.length);

  // Most questions have no conditions, and so need no subscription to the other answers.
  return useSyncExternalStore(
    isConditional ? (listener) => store.subscribe(store.model, listener) : neverChanges,
    () => isMet({ linkId, enableWhen }),
  );
}
