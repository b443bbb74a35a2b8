/** Percent-decodes; a string that cannot be decoded is returned as it is. */
export function safeDecode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
