import { twoDigits } from '@/vocabulary';

/** The earliest publication time of what counts as an update: a month before today. */
export function updatesSince(now = new Date()): string {
  // Without the date library, which the first screen does not load.
  const [year, month] = [now.getFullYear(), now.getMonth() - 1];
  const lastDay = new Date(year, month + 1, 0).getDate();
  const since = new Date(year, month, Math.min(now.getDate(), lastDay));

  const date = [since.getFullYear(), since.getMonth() + 1, since.getDate()].map(twoDigits);
  const minutesEast = -since.getTimezoneOffset();
  const minutes = Math.abs(minutesEast);
  const offset = [Math.trunc(minutes / 60), minutes % 60].map(twoDigits).join(':');
  return `${date.join('-')}T00:00:00.000${minutesEast < 0 ? '-' : '+'}${offset}`;
}
