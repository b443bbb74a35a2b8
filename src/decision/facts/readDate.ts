import { DateTime } from 'luxon';

/** Parses a date from a rule or answer. A date without a time is in the device's time zone. */
export function readDate(value: unknown): DateTime {
  if (value instanceof DateTime) return value;
  if (value instanceof Date) return DateTime.fromJSDate(value);
  return DateTime.fromISO(String(value));
}
