import { DateTime } from 'luxon';

/** What a picker gave. A form that was kept as JSON holds it as text. */
export function readMoment(picked: unknown): DateTime | null {
  if (DateTime.isDateTime(picked)) return picked;
  return typeof picked === 'string' && picked ? DateTime.fromISO(picked) : null;
}
