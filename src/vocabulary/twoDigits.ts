/** Pads a part of a date or a time with a leading zero. */
export function twoDigits(part: unknown): string {
  return String(part).padStart(2, '0');
}
