import { getQuestionnaireItemType, isEmptyAnswer, toJS } from '../model';
import { type Answerable, answerForm, membersOf } from './answerForm';
import { liveEntries } from './liveEntries';

/** By input type, the fields that the input fills in before the user has entered anything. */
const defaultFields: Partial<Record<string, readonly string[]>> = {
  address: ['type', 'use', 'country'],
  contact: ['role'],
  phone: ['use', 'rank'],
};

/** A quantity without a number is no answer, whatever its unit. */
const defaultFieldsOf = (inputType: string) =>
  getQuestionnaireItemType(inputType) === 'quantity' ? ['unit', 'code'] : defaultFields[inputType];

/** Whether one answer, such as an entry of a repeating question, holds nothing but defaults. */
export function isBlankAnswer(question: Answerable, answer: unknown): boolean {
  const defaults = defaultFieldsOf(question.inputType);
  const members = membersOf(question);
  if (typeof answer !== 'object' || answer === null || !(defaults || members)) {
    return isEmptyAnswer(answer);
  }
  return Object.entries(toJS(answer) as object).every(([field, value]) => {
    if (defaults?.includes(field)) return true;
    const member = members?.get(field);
    return member ? isUnanswered(member, value) : isEmptyAnswer(value);
  });
}

/** Whether all that the form holds for the question is empty, apart from defaults and entry ids. */
export function isUnanswered(question: Answerable, value: unknown): boolean {
  if (answerForm(question) !== 'entries') return isBlankAnswer(question, value);
  return liveEntries(value).every((entry) => isBlankAnswer(question, entry.value));
}
