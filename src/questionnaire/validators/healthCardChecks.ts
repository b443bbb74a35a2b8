/*
 * Checks health-card numbers by the format of the region in the card's `code`.
 */
import { trimPhn } from '../model';
import { isNotEmpty } from './text';

type HealthCard = { code?: string; value?: unknown } | null | undefined;

const weights = [0, 2, 4, 8, 5, 10, 9, 7, 3, 0];

/** A health-card number of Estrevale has ten digits. The last one is a check digit. */
export function validateEvPhn(number: string): boolean {
  if (!/^9\d{9}$/.test(number)) return false;
  const digits = Array.from(number, Number);
  // The outer weights are 0, so the leading 9 and the check digit do not count. 9000000018 gives 1
  // * 3 = 3, and 11 - 3 = 8 matches its last digit. A remainder of 0 or 1 gives 11 or 10, which no
  // digit equals.
  const sum = digits.reduce((total, digit, place) => total + digit * (weights[place] ?? 0), 0);
  return 11 - (sum % 11) === digits[9];
}

const isNumberOfRegion: Partial<Record<string, (number: string) => boolean>> = {
  EV: validateEvPhn,
  GL: (number) => /^[1-9]\d{9}[a-z]{0,2}$/i.test(number),
  MV: (number) => /^[a-z]{4}\d{8}$/i.test(number),
  none: () => true,
};

function validatePhn(card: HealthCard): boolean {
  if (!isNotEmpty(card?.value)) return true;
  const number = String(trimPhn(card?.value));
  // A code without a rule here accepts any number that is not empty after trimming.
  return isNumberOfRegion[card?.code ?? '']?.(number) ?? number !== '';
}

export function requiredPhnValue(card: HealthCard): boolean {
  return card?.code === 'none' || isNotEmpty(card?.value);
}

export const validatorUtils = { trimPhn, validatePhn };
