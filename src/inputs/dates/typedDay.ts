import type { DateTime } from 'luxon';
import { zeroPad } from '@/questionnaire/answers';
import { dateUtils } from '@/questionnaire/validators';
import { latinDigits } from '../basics/latinDigits';
import { DateOptionRange } from './dateOptionRange';
import { writeDay } from './dayText';

/** Leaves digits alone, with slashes between year, month and day. */
export function maskDay(text: string): string {
  const typed = latinDigits(text);
  const [, ...parts] = typed.match(/^\D*(\d{0,4})\D*(\d{0,2})\D*(\d{0,2})/) ?? [];
  const masked = parts.filter(Boolean).join('/');
  // Who types the slash sees it, as long as something may follow.
  return masked && /\D$/.test(typed) && !parts[2] ? `${masked}/` : masked;
}

type Settings = {
  /** Fills in what was not typed, or does not exist. */
  base: DateTime;
  timeRange?: string;
  now: DateTime;
};

/** The day that was meant by what was typed, as near to it as the question allows. */
export function completeDay(typed: string, { base, timeRange, now }: Settings): string | null {
  const [year = '', ...others] = typed.split('/');
  const [month = '', day = ''] = others.map((part) => part && zeroPad(part, 2));
  if (!year && !month && !day) return null;

  const { checkYear, checkMonth, checkYearMonthDay } = dateUtils;
  const completed = writeDay(
    base.set({
      year: year && checkYear(year) ? Number(year) : undefined,
      month: month && checkMonth(month) ? Number(month) : undefined,
      day: day && checkYearMonthDay(year, month, day) ? Number(day) : undefined,
    }),
  );
  const today = writeDay(now);
  const isRefused =
    (timeRange === DateOptionRange.FUTURE_ONLY && completed < today) ||
    (timeRange === DateOptionRange.PAST_ONLY && completed > today);
  return isRefused ? today : completed;
}
