import { DateTime, Info } from 'luxon';
import { zeroPad } from '@/questionnaire/answers';
import type { CodeOption } from '@/questionnaire/model';
import { DateOptionRange } from './dateOptionRange';

type Part = string | number | null | undefined;

const countFrom = (first: number, count: number) =>
  Array.from({ length: count }, (_, place) => first + place);

/**
 * Removes the numbers below `today` if the range excludes the past, and those above `today` if the
 * range excludes the future.
 */
function withinRange(numbers: number[], today: number, range: string | undefined): number[] {
  if (range === DateOptionRange.FUTURE_ONLY) return numbers.filter((number) => number >= today);
  if (range === DateOptionRange.PAST_ONLY) return numbers.filter((number) => number <= today);
  return numbers;
}

export function yearOptions(range?: string): CodeOption[] {
  const { year } = DateTime.now();
  const years = {
    [DateOptionRange.PAST_AND_FUTURE]: countFrom(year - 50, 125),
    [DateOptionRange.FUTURE_ONLY]: countFrom(year, 125),
  }[range ?? ''];
  return (years ?? countFrom(year - 124, 125).reverse())
    .map(String)
    .map((code) => ({ code, display: code }));
}

/** Returns all months, or for the current year only those within the range. */
export function monthOptions(year?: Part, range?: string, locale = 'en'): CodeOption[] {
  const now = DateTime.now();
  const months = countFrom(1, 12);
  const names = Info.months('short', { locale });
  return (Number(year) === now.year ? withinRange(months, now.month, range) : months).map(
    (month) => ({ code: zeroPad(month, 2), display: names[month - 1] ?? '' }),
  );
}

export function dayOptions(month?: Part, year?: Part, range?: string): CodeOption[] {
  const now = DateTime.now();
  // Without a year, a leap year is assumed, so that 29 February can be chosen first.
  const { daysInMonth } = DateTime.local(Number(year || 2004), Number(month || 1));
  const days = countFrom(1, daysInMonth ?? 31);
  const isCurrentMonth = Number(year) === now.year && Number(month) === now.month;
  return (isCurrentMonth ? withinRange(days, now.day, range) : days).map((day) => ({
    code: zeroPad(day, 2),
    display: String(day),
  }));
}
