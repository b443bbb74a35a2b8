/** Returns the locale for dates and numbers: "en" if the chosen code is unknown or malformed. */
export function formattingLocale(code: string): string {
  try {
    return Intl.DateTimeFormat.supportedLocalesOf(code)[0] ?? 'en';
  } catch {
    return 'en';
  }
}
