import { DateTime } from 'luxon';

/** Keeps the offset written in the text; without one it is read as UTC. */
export function readDateTime(text: string | undefined): DateTime | undefined {
  const date = DateTime.fromISO(text ?? '', { zone: 'utc', setZone: true });
  return date.isValid ? date : undefined;
}
