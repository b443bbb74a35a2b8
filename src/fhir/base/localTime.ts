// The functions in this file do not use luxon, because the first screen must not load luxon.

/** Milliseconds since the epoch. A date without a time is read as its start in the local zone. */
export function readLocalTime(text: string): number {
  if (text.includes('T')) return Date.parse(text);
  const [year = Number.NaN, month = 1, day = 1] = text.split('-').map(Number);
  return new Date(year, month - 1, day).getTime();
}

/** Returns today's date in the local zone as "YYYY-MM-DD". */
export function localToday(): string {
  const now = new Date();
  return new Date(now.getTime() - now.getTimezoneOffset() * 60_000).toISOString().slice(0, 10);
}
