/*
 * Copies a form question and replaces its `componentProps` as a whole with a No/Yes radio choice
 * between booleans.
 */
import type { FormQuestion } from '../formBuilder/formQuestion';
import { formMessages } from '../formMessages/formMessages';

const options = [
  { value: false, label: formMessages.no },
  { value: true, label: formMessages.yes },
];

export const yesNoQuestion = (question: FormQuestion): FormQuestion => ({
  ...question,
  componentProps: { inputType: 'radio', options },
});
