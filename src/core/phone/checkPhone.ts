import { parsePhone } from './parsePhone';

/** Validator that accepts an empty answer, or a phone number whose length its country allows. */
export function checkPhone(value: unknown): boolean {
  if (value === null || value === undefined || value === '') return true;
  return typeof value === 'string' && parsePhone(value, 'VM')?.isPossible === true;
}
