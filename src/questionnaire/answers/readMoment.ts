import { DateTime } from 'luxon';

/** Reads the value of a date or time picker, which is a string after the form was saved as JSON. */
export function readMoment(picked: unknown): DateTime | null {
  if (DateTime.isDateTime(picked)) return picked;
  return typeof picked === 'string' && picked ? DateTime.fromISO(picked) : null;
}
