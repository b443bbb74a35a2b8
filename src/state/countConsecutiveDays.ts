const dayLength = 24 * 60 * 60 * 1000;

/** Numbers the device's calendar days, so that a change to summer time does not count. */
function calendarDay(time: string): number {
  const date = new Date(time);
  return Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / dayLength;
}

/** The length, in local calendar days, of the run that ends with the newest date; oldest first. */
export function countConsecutiveDays(dates: readonly string[]): number {
  const days = dates.map(calendarDay);
  return days.reduce((run, day, index) => {
    const previous = days[index - 1] ?? day - 1;
    if (day === previous) return run;
    return day - previous === 1 ? run + 1 : 1;
  }, 0);
}
