import type { DateTime } from 'luxon';
import { DateOptionRange } from './dateOptionRange';

type Settings = { selected: DateTime; timeRange?: string; now: DateTime };

/**
 * Returns the first and the last month of the calendar. The selected day always lies between them,
 * except for a future day where only past ones are allowed.
 */
export function calendarMonths({ selected, timeRange, now }: Settings) {
  const isPastOnly = timeRange === DateOptionRange.PAST_ONLY;
  const first =
    timeRange === DateOptionRange.FUTURE_ONLY
      ? now.startOf('month')
      : now.minus({ years: 110 }).startOf('year');
  const last = isPastOnly ? now.endOf('month') : now.plus({ years: 50 }).endOf('year');
  return {
    first: selected < first ? selected.startOf('year') : first,
    last: selected > last && !isPastOnly ? selected.endOf('year') : last,
  };
}
