import { twoDigits } from '@/vocabulary';

/** The local calendar day, as "2020-04-26". */
export function dayKey(date: Date): string {
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}
