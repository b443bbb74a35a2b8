export function zeroPad(value: unknown, width: number): string {
  return String(value).padStart(width, '0');
}

/** Keeps at least one digit: "000" gives "0". */
export function unZeroPad<Missing extends null | undefined>(text: string | Missing) {
  return typeof text === 'string' ? text.replace(/^0+(?=.)/, '') : text;
}
