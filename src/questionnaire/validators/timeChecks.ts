import { DateTime } from 'luxon';
import { AnswerConverter } from '../answers';

type DateAndTime = { date?: unknown; time?: unknown } | null | undefined;
type Period = { start?: DateAndTime; end?: DateAndTime } | null | undefined;

/** Passes what the time picker gives for a real time. */
export function checkTime(value: unknown): boolean {
  if (value === undefined || (DateTime.isDateTime(value) && value.isValid)) return true;
  return typeof value === 'string' && DateTime.fromISO(value).isValid;
}

/** Compares two points in time. A date alone is none. */
export function checkEndDateAfterStart(period: Period): boolean {
  const { start, end } = period ?? {};
  if (!start?.date || !start.time || !end?.date || !end.time) return true;
  return !(instantOf(end) < instantOf(start));
}

function instantOf(moment: DateAndTime): number {
  const stored = AnswerConverter.toFhir_internal('dateTime', moment)?.valueDateTime;
  return DateTime.fromISO(stored ?? '').toMillis();
}
