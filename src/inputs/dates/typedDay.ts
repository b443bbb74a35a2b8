import type { DateTime } from 'luxon';
import { zeroPad } from '@/questionnaire/answers';
import { checkDate } from '@/questionnaire/validators';
import { latinDigits } from '../basics/latinDigits';
import { DateOptionRange } from './dateOptionRange';
import { writeDay } from './dayText';

/**
 * Replaces separators by slashes and removes all other characters except digits. Empty parts stay,
 * so that the user can retype the month in "2021//15".
 */
export function cleanDay(text: string): string {
  return latinDigits(text)
    .replace(/[-.,\s]/g, '/')
    .replace(/[^\d/]/g, '');
}

/**
 * Cleans text that is typed at the end of the field, and inserts the slashes after the year and the
 * month.
 */
export function maskDay(text: string): string {
  return cleanDay(text)
    .replace(/^(\d{4})(\d+)$/, '$1/$2')
    .replace(/^(\d{4}\/\d{2})(\d+)$/, '$1/$2');
}

/**
 * Returns the form's value for typed text. A real date is zero-padded. Other text gets at least
 * three parts, such as "2021//" for "2021", so that it fails the `date` validator and is not taken
 * for a stored year or month.
 */
export function readTypedDay(typed: string): string | null {
  if (!/\d/.test(typed)) return null;
  const [year = '', month = '', day = '', ...others] = typed.replace(/\/+$/, '').split('/');
  return [year, ...[month, day].map((part) => part && zeroPad(part, 2)), ...others].join('/');
}

type Range = { timeRange?: string; now: DateTime };

/** Returns today instead of a date outside the time range. Text that is no date stays. */
export function limitDay(date: string | null, { timeRange, now }: Range): string | null {
  if (!checkDate(date) || date === null) return date;
  const today = writeDay(now);
  const isRefused =
    (timeRange === DateOptionRange.FUTURE_ONLY && date < today) ||
    (timeRange === DateOptionRange.PAST_ONLY && date > today);
  return isRefused ? today : date;
}
