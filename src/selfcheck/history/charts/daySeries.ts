import { dayKey } from '../dayKey';
import type { DayValue, ValuesByDay } from '../symptomRow';

/** `x` is the day of the month, which no window holds twice. */
export type DayPoint = { x: number; y: DayValue; date: Date };

const maxDays = 28;

export function addDays(date: Date, days: number): Date {
  const moved = new Date(date);
  moved.setDate(moved.getDate() + days);
  return moved;
}

export function windowStart(endDate: Date, daysShown: number): Date {
  return addDays(endDate, 1 - daysShown);
}

/** One point for each calendar day from start to end; beyond the limit, the newest days. */
export function daySeries(
  startDate: Date,
  endDate: Date,
  valuesByDay: ValuesByDay,
  limit: number,
): DayPoint[] {
  const count = Math.floor(Math.min(limit, maxDays));
  // Compared as days: the night when the clocks change can shift the time of day.
  return Array.from({ length: count }, (_, index) => addDays(endDate, index + 1 - count))
    .filter((date) => dayKey(date) >= dayKey(startDate))
    .map((date) => ({ x: date.getDate(), y: valuesByDay[dayKey(date)], date }));
}
