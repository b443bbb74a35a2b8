import { getIn } from 'immutable';
import { isEmptyAnswer } from '@/questionnaire/model';
import { typeValidators } from '@/questionnaire/validators';
import type { formValidationMessages } from './formBuilderMessages';
import type { FormValues } from './formQuestion';

export type FormValidationType = keyof typeof formValidationMessages;

export type FormValidation = {
  type: FormValidationType;
  /**
   * Returns whether `value` is valid. `values` are those of the whole form, `name` is the
   * question's.
   */
  validator: (value: unknown, values: FormValues, name: string) => boolean;
};

const isGiven = (value: unknown) => Boolean(typeValidators.required(value));

export const requiredValidation: FormValidation = { type: 'required', validator: isGiven };

/** Asks for an answer once any other field of the same group has one. */
export const requiredIfOthersNotEmptyValidation: FormValidation = {
  type: 'requiredIfOthersNotEmpty',
  validator: (value, values, name) => {
    const group = name.split('.').slice(0, -1);
    return group.length === 0 || isEmptyAnswer(getIn(values, group, null)) || isGiven(value);
  },
};

export function hasRequiredValidation(validations: readonly FormValidation[] = []): boolean {
  return validations.some(({ type }) => type === 'required' || type === 'requiredIfOthersNotEmpty');
}

/** Returns a function that finds the first validation that a value fails. */
export function buildFieldValidator(name: string, validations: readonly FormValidation[] = []) {
  return (value: unknown, values: FormValues): FormValidationType | null =>
    validations.find(({ validator }) => !validator(value, values, name))?.type ?? null;
}
