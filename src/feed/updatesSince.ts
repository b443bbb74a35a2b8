import { twoDigits } from '@/vocabulary';

/** Returns the start of the day one month ago. Items published since then are updates. */
export function updatesSince(now = new Date()): string {
  // Written without luxon, so that the first screen does not have to load it.
  const [year, month] = [now.getFullYear(), now.getMonth() - 1];
  const lastDay = new Date(year, month + 1, 0).getDate();
  const since = new Date(year, month, Math.min(now.getDate(), lastDay));

  const date = [since.getFullYear(), since.getMonth() + 1, since.getDate()].map(twoDigits);
  const minutesEast = -since.getTimezoneOffset();
  const minutes = Math.abs(minutesEast);
  const offset = [Math.trunc(minutes / 60), minutes % 60].map(twoDigits).join(':');
  return `${date.join('-')}T00:00:00.000${minutesEast < 0 ? '-' : '+'}${offset}`;
}
