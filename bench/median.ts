/**
 * How often a time is measured. On a busy machine one run can take twice as long as the next, so
 * the median counts.
 */
export const runs = 5;

export const median = (numbers: number[]) =>
  numbers.sort((one, other) => one - other)[numbers.length >> 1] ?? 0;
