import type { DateTime } from 'luxon';
import { zeroPad } from '@/questionnaire/answers';
import { checkDate } from '@/questionnaire/validators';
import { latinDigits } from '../basics/latinDigits';
import { DateOptionRange } from './dateOptionRange';
import { writeDay } from './dayText';

/** Keeps digits and turns separators into slashes. Empty parts stay, so a part can be retyped. */
export function cleanDay(text: string): string {
  return latinDigits(text)
    .replace(/[-.,\s]/g, '/')
    .replace(/[^\d/]/g, '');
}

/** For typing at the end of the field: adds the slashes after a full year and month. */
export function maskDay(text: string): string {
  return cleanDay(text)
    .replace(/^(\d{4})(\d+)$/, '$1/$2')
    .replace(/^(\d{4}\/\d{2})(\d+)$/, '$1/$2');
}

type Settings = { timeRange?: string; now: DateTime };

/**
 * The form's value for typed text. A real date is padded and clamped to the time range. Anything
 * else keeps three parts or more, so it fails `date` and is not taken for a stored partial date.
 */
export function readTypedDay(typed: string, { timeRange, now }: Settings): string | null {
  if (!/\d/.test(typed)) return null;
  const [year = '', month = '', day = '', ...others] = typed.replace(/\/+$/, '').split('/');
  const parts = [year, ...[month, day].map((part) => part && zeroPad(part, 2)), ...others];
  const date = parts.join('/');
  if (!checkDate(date)) return date;

  const today = writeDay(now);
  const isRefused =
    (timeRange === DateOptionRange.FUTURE_ONLY && date < today) ||
    (timeRange === DateOptionRange.PAST_ONLY && date > today);
  return isRefused ? today : date;
}
