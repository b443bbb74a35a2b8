export function zeroPad(value: unknown, width: number): string {
  return String(value).padStart(width, '0');
}
