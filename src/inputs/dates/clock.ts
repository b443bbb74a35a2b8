import { DateTime } from 'luxon';
import { type TimeAnswer, zeroPad } from '@/questionnaire/answers';
import { latinDigits } from '../basics/latinDigits';
import { DateOptionRange } from './dateOptionRange';
import { readDay } from './dayText';

/** A time of day without a date or time zone. */
export type Clock = { hours: number; minutes: number };

/** The date that the time belongs to, and the time range that the question allows. */
type ClockSetting = { date?: string | null; timeRange?: string };

/** The ways in which people type a time, such as "7:05 pm", "705pm", "19:05" and "1905". */
export function clockTexts({ hours, minutes }: Clock): string[] {
  const short = hours % 12 || 12;
  const minute = zeroPad(minutes, 2);
  const half = hours < 12 ? 'am' : 'pm';
  return [
    `${short}:${minute} ${half}`,
    `${short}:${minute}${half}`,
    `${short}${minute}${half}`,
    `${hours}:${minute}`,
    `${hours}${minute}`,
  ];
}

/**
 * Parses a typed time. Besides the forms of `clockTexts` it accepts any separator, as in "9 h 30",
 * and full hours, such as "9 pm" and "21 h".
 */
export function readClock(typed: string): Clock | null {
  const parts = latinDigits(typed)
    .trim()
    .replace(/^(\d{1,2})\s*(?:h$|(?=[ap]))/i, '$1:00')
    .match(/^(\d{1,2})\D{0,3}(\d{2})\s*(?:([ap])\.?\s?m\.?)?$/i);
  if (!parts) return null;
  const [hour, minutes] = parts.slice(1, 3).map(Number) as [number, number];
  const half = parts[3]?.toLowerCase();
  if (minutes > 59 || hour > (half ? 12 : 23)) return null;
  return { hours: half ? (hour % 12) + (half === 'p' ? 12 : 0) : hour, minutes };
}

function momentOf({ hours, minutes }: Clock, date: string | null | undefined): DateTime {
  const day = readDay(date) ?? DateTime.now();
  return day.set({ hour: hours, minute: minutes, second: 0, millisecond: 0 });
}

/** Whether the question's time range allows the time. Without a date every time is allowed. */
export function isTimeAllowed(clock: Clock, { date, timeRange }: ClockSetting): boolean {
  if (!readDay(date)) return true;
  const moment = momentOf(clock, date);
  if (timeRange === DateOptionRange.FUTURE_ONLY) return moment > DateTime.now();
  if (timeRange === DateOptionRange.PAST_ONLY) return moment < DateTime.now();
  return true;
}

/**
 * Creates the answer with the UTC offset that applies on `date`. This offset may differ from
 * today's because of daylight saving time.
 */
export function timeAnswerOf(label: string, clock: Clock, date?: string | null): TimeAnswer {
  return { label, value: { ...clock, seconds: 0, offset: momentOf(clock, date).offset } };
}

/**
 * Returns the same time of day for another date, or undefined if the question does not allow it on
 * that date.
 */
export function moveTime(
  time: TimeAnswer | null | undefined,
  setting: ClockSetting,
): TimeAnswer | undefined {
  const { hours, minutes = 0 } = time?.value ?? {};
  if (!time || hours === undefined) return undefined;
  const clock = { hours, minutes };
  if (!isTimeAllowed(clock, setting)) return undefined;
  return { ...time, value: { ...time.value, offset: momentOf(clock, setting.date).offset } };
}
