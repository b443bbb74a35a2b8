const twoDigits = (number: number) => String(number).padStart(2, '0');

/** The local calendar day, as "2020-04-26". */
export function dayKey(date: Date): string {
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}
