import { useEffect, useRef } from 'react';
import { formActions, useFieldValue, useFormScope, useResolvedModel } from '@/core/forms';
import { FormQuestionField } from './FormQuestionField';
import type { FormQuestion, FormValues } from './formQuestion';

/** Renders a question whose settings, such as its options, depend on other answers. */
export function DependentFormQuestion(question: FormQuestion) {
  const { store } = useFormScope();
  const values = useFieldValue<FormValues>(store.model) ?? {};
  const current = question.computeDependencyProps?.(values, question) ?? question;
  useOfferedAnswer(current);
  return <FormQuestionField {...current} />;
}

/**
 * Clears the answer when the options change and do not include it. A stored answer that was never
 * among the options stays until the options change.
 */
function useOfferedAnswer({ name, componentProps }: FormQuestion): void {
  const { store } = useFormScope();
  const path = useResolvedModel(`.${name}`);
  const offer = componentProps?.options?.map(({ value }) => value);
  const key = offer?.join();
  const known = useRef(key);

  useEffect(() => {
    if (known.current === key) return;
    known.current = key;
    const answer = store.valueAt(path) as string | undefined;
    if (answer && !offer?.includes(answer)) store.dispatch(formActions.change(path, undefined));
  });
}
