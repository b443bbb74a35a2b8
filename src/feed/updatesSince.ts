// Written without the date library, which the first screen does not load.

const twoDigits = (value: number) => String(Math.trunc(Math.abs(value))).padStart(2, '0');

/** The earliest publication time of what counts as an update: a month before today. */
export function updatesSince(now = new Date()): string {
  const [year, month] = [now.getFullYear(), now.getMonth() - 1];
  const lastDay = new Date(year, month + 1, 0).getDate();
  const since = new Date(year, month, Math.min(now.getDate(), lastDay));

  const date = [since.getFullYear(), since.getMonth() + 1, since.getDate()].map(twoDigits);
  const minutesEast = -since.getTimezoneOffset();
  const offset = [minutesEast / 60, minutesEast % 60].map(twoDigits).join(':');
  return `${date.join('-')}T00:00:00.000${minutesEast < 0 ? '-' : '+'}${offset}`;
}
