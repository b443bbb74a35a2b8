import { subvalidator } from './subvalidators';

/** Accepts numbers, strings that can be converted to numbers, and missing answers. */
export function checkNumber(value: unknown): boolean {
  if (typeof value === 'string') return !Number.isNaN(Number(value));
  return value === null || ['undefined', 'number', 'boolean'].includes(typeof value);
}

export function checkPositiveInteger(value: unknown): boolean {
  if (value === undefined) return true;
  if (typeof value !== 'string') return Number.isInteger(value) && Number(value) > 0;
  const text = value.trim();
  if (text === '') return true;
  return checkNumber(text) && /^[^.]*\.?$/.test(text) && Number.parseInt(text, 10) > 0;
}

export function checkNestedNumber(...path: string[]) {
  return subvalidator(checkNumber, path);
}

/** Rejects "Infinity": JavaScript converts it to a number, but JSON cannot contain it. */
const isSendable = (value: unknown) => checkNumber(value) && Math.abs(Number(value)) !== Infinity;

/** Accepts text that is no number, because the `number` validator already rejects it. */
const isWhole = (value: unknown) => !Number.isFinite(Number(value)) || Number(value) % 1 === 0;

export const numberValidators = {
  decimal: { number: isSendable },
  integer: { number: isSendable, stepMismatch: isWhole },
  quantity: { number: subvalidator(isSendable, ['value']) },
};
