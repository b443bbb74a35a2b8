import { isCollection } from 'immutable';

/** True when nothing at any depth of the value is an answer. False and 0 are answers. */
export function isEmptyAnswer(value: unknown): boolean {
  if (value === null || value === undefined || value === '') return true;
  if (typeof value !== 'object') return false;
  return isCollection(value)
    ? value.every((member) => isEmptyAnswer(member))
    : Object.values(value).every(isEmptyAnswer);
}
