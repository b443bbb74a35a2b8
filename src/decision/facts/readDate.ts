import { DateTime } from 'luxon';

/** A rule's date: an answer's text, or an instant. A day without a time is the person's own day. */
export function readDate(value: unknown): DateTime {
  if (value instanceof DateTime) return value;
  if (value instanceof Date) return DateTime.fromJSDate(value);
  return DateTime.fromISO(String(value));
}
