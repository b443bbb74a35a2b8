import { dayKey } from '../dayKey';
import type { DayValue, ValuesByDay } from '../symptomRow';

/** `x` is the day of the month. It is unique, since a chart shows at most 28 days. */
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

/**
 * Returns a point for each day from start to end. Of more than `limit` days, the newest are kept.
 */
export function daySeries(
  startDate: Date,
  endDate: Date,
  valuesByDay: ValuesByDay,
  limit: number,
): DayPoint[] {
  const count = Math.floor(Math.min(limit, maxDays));
  // Compares calendar days, since a change to or from summer time can shift the time of day.
  return Array.from({ length: count }, (_, index) => addDays(endDate, index + 1 - count))
    .filter((date) => dayKey(date) >= dayKey(startDate))
    .map((date) => ({ x: date.getDate(), y: valuesByDay[dayKey(date)], date }));
}
