import { DateTime } from 'luxon';

/** Parses an ISO date and keeps its UTC offset. A date without an offset is read as UTC. */
export function readDateTime(text: string | undefined): DateTime | undefined {
  const date = DateTime.fromISO(text ?? '', { zone: 'utc', setZone: true });
  return date.isValid ? date : undefined;
}
