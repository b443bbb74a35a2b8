import { DateTime } from 'luxon';

/** The earliest publication time of what counts as an update: a month before today. */
export function updatesSince(now = DateTime.now()): string {
  return now.startOf('day').minus({ months: 1 }).toISO() ?? '';
}
