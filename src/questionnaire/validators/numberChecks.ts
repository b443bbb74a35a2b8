import { subvalidator } from './subvalidators';

/** Passes numbers, texts that read as one, and no answer. */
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
