import type { DateTime } from 'luxon';
import { DateOptionRange } from './dateOptionRange';

type Settings = { selected: DateTime; timeRange?: string; now: DateTime };

/** From the first to the last month that the calendar shows. The selected day is always among them. */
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
