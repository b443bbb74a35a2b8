import { getIn } from 'immutable';
import { FormFieldType } from '@/ui';
import type { FormOption, FormQuestion, FormValues } from '../formBuilder/formQuestion';

/** What the form holds at a dotted path. */
export const readPath = (values: FormValues, path: string) =>
  getIn(values, path.split('.'), undefined) as string | undefined;

/** Returns a copy of the question that is answered by selecting one of the `options`. */
export const withOptions = (
  question: FormQuestion,
  options: readonly FormOption[],
): FormQuestion => ({
  ...question,
  componentProps: { ...question.componentProps, inputType: FormFieldType.select, options },
});
