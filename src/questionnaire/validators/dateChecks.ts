/*
 * Checks that a date exists in the calendar, whether it comes as one text, as an object or as
 * separate typed parts. `checkDate` accepts an empty date and dates without a day or month, while
 * `checkDateParts` insists on a year. Both hand a date with a day to `checkYearMonthDay`, which
 * relies on two-digit months.
 */
import { twoDigits } from '@/vocabulary';
import { isNotEmpty } from './text';

type DateParts = { year?: unknown; month?: unknown; day?: unknown } | null | undefined;

/**
 * 2000 and 2024 are leap years, 1900 is not. An unreadable year becomes NaN and counts as a common
 * year.
 */
function isLeapYear(year: unknown): boolean {
  const number = Number.parseInt(String(year), 10);
  return number % 4 === 0 && (number % 100 !== 0 || number % 400 === 0);
}

function requireYear(year: unknown): boolean {
  return /[12]\d{3}/.test(String(year));
}

function checkYear(year: unknown): boolean {
  return !isNotEmpty(year) || requireYear(year);
}

function checkMonth(month: unknown): boolean {
  return !isNotEmpty(month) || /^(0?[1-9]|1[0-2])$/.test(String(month));
}

const shorterMonths: Partial<Record<string, number>> = { '04': 30, '06': 30, '09': 30, '11': 30 };

/**
 * `month` and `day` must have two digits. With a `month` of "4" instead of "04", the 31st would be
 * accepted.
 */
function checkYearMonthDay(year: unknown, month: unknown, day: unknown): boolean {
  if (!checkYear(year) || !checkMonth(month)) return false;
  const february = isLeapYear(year) ? 29 : 28;
  const lastDay = month === '02' ? february : (shorterMonths[String(month)] ?? 31);
  // A day without two digits in a row gives NaN, which fails both comparisons, so the date is
  // rejected.
  const number = Number(String(day).match(/\d\d/)?.[0]);
  return number >= 1 && number <= lastDay;
}

export const dateUtils = { isLeapYear, checkYear, requireYear, checkMonth, checkYearMonthDay };

/** Checks a date whose parts are separate values, as they were typed. */
export function checkDateParts(date: DateParts): boolean {
  return (
    requireYear(date?.year) &&
    checkYearMonthDay(date?.year, twoDigits(date?.month), twoDigits(date?.day))
  );
}

/** Accepts "2021", "2021/03" and "2021/03/14", also with hyphens. */
export function checkDate(date: unknown): boolean {
  if (!isNotEmpty(date)) return true;
  const [year, month, day, ...others] = partsOf(date);
  if (others.length > 0) return false;
  // For "2021" the month is undefined too, and `checkMonth` accepts that as empty.
  if (day === undefined) return checkYear(year) && checkMonth(month);
  const hasEveryPart = /^\d{4}\/\d\d?\/\d\d(?!\d)/.test(`${year}/${month}/${day}`);
  return hasEveryPart && checkYearMonthDay(year, month, day);
}

function partsOf(date: unknown): string[] {
  if (typeof date === 'object') {
    // An object yields only a year and a month, so `checkDate` tests it in the same way as
    // "2021/03".
    const { year, month } = date as NonNullable<DateParts>;
    return [String(year), twoDigits(Number.parseInt(String(month), 10))];
  }
  const text = String(date);
  return text.split(text.includes('/') ? '/' : '-');
}
