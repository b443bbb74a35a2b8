import { DateTime } from 'luxon';

/** The length, in local calendar days, of the run that ends with the newest date; oldest first. */
export function countConsecutiveDays(dates: readonly string[]): number {
  const days = dates.map((date) => DateTime.fromISO(date).startOf('day'));
  return days.reduce((run, day, index) => {
    const previous = days[index - 1];
    const daysBetween = previous ? day.diff(previous, 'days').days : 1;
    if (daysBetween === 0) return run;
    return daysBetween === 1 ? run + 1 : 1;
  }, 0);
}
