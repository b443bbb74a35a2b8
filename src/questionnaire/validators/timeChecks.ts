import { DateTime, FixedOffsetZone } from 'luxon';

type Clock = { hours?: number; minutes?: number; seconds?: number; offset?: number | null };
type DateAndTime = { date?: string | null; time?: { value?: Clock } | null } | null;
type Period = { start?: DateAndTime; end?: DateAndTime } | null | undefined;

/** Accepts undefined and every value of the time picker that is a valid time. */
export function checkTime(value: unknown): boolean {
  if (value === undefined || (DateTime.isDateTime(value) && value.isValid)) return true;
  return typeof value === 'string' && DateTime.fromISO(value).isValid;
}

/** Compares start and end only if both have a date and a time. */
export function checkEndDateAfterStart(period: Period): boolean {
  const start = instantOf(period?.start);
  const end = instantOf(period?.end);
  return start === null || end === null || !(end < start);
}

function instantOf(moment: DateAndTime | undefined): number | null {
  const { date, time } = moment ?? {};
  if (!date || !time) return null;
  const { hours, minutes, seconds, offset } = time.value ?? {};
  const zone = typeof offset === 'number' ? FixedOffsetZone.instance(offset) : 'local';
  return DateTime.fromFormat(date, 'yyyy/MM/dd', { zone })
    .set({ hour: hours, minute: minutes, second: seconds })
    .toMillis();
}
