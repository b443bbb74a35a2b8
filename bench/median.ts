/** On a busy machine a single run can take twice as long as the next. */
export const runs = 5;

export const median = (numbers: number[]) =>
  numbers.sort((one, other) => one - other)[numbers.length >> 1] ?? 0;
