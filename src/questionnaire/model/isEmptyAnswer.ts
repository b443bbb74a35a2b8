import { isCollection } from 'immutable';

/** Whether a value has only null, undefined or '' at every depth. False and 0 are not empty. */
export function isEmptyAnswer(value: unknown): boolean {
  if (value === null || value === undefined || value === '') return true;
  if (typeof value !== 'object') return false;
  return isCollection(value)
    ? value.every((member) => isEmptyAnswer(member))
    : Object.values(value).every(isEmptyAnswer);
}
