const dayLength = 24 * 60 * 60 * 1000;

/** Returns the number of a local calendar day. Unlike hours, it ignores daylight saving time. */
function calendarDay(time: string): number {
  const date = new Date(time);
  return Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / dayLength;
}

/** Counts the consecutive local days up to the newest date. Expects the dates oldest first. */
export function countConsecutiveDays(dates: readonly string[]): number {
  const days = dates.map(calendarDay);
  return days.reduce((run, day, index) => {
    const previous = days[index - 1] ?? day - 1;
    if (day === previous) return run;
    return day - previous === 1 ? run + 1 : 1;
  }, 0);
}
