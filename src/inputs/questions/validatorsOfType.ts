import type { Validators } from '@/core/forms';
import { InputTypes, QuestionItem } from '@/questionnaire/model';
import { getValidators, typeValidators } from '@/questionnaire/validators';

const types: readonly string[] = InputTypes;
const known = new Map<string, Validators | undefined>();

function build(type: string, required: boolean): Validators | undefined {
  // Some inputs of the app's own forms have a type that questionnaires do not have.
  if (!types.includes(type)) return required ? { required: typeValidators.required } : undefined;
  const question = new QuestionItem({ required });
  question.inputType = type;
  return getValidators(question);
}

/**
 * Validators of a questionnaire's question of this type. Cached, so that each call returns the same
 * object.
 */
export function validatorsOfType(type: string, required = false): Validators | undefined {
  const key = `${type} ${required}`;
  if (!known.has(key)) known.set(key, build(type, required));
  return known.get(key);
}
