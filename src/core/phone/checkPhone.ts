import { parsePhone } from './parsePhone';

/** A validator: passes a number that could exist, and no answer. */
export function checkPhone(value: unknown): boolean {
  if (value === null || value === undefined || value === '') return true;
  return typeof value === 'string' && parsePhone(value, 'VM')?.isPossible === true;
}
