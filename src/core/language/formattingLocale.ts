/** What dates and numbers can be formatted in: a chosen code may be unknown or no locale at all. */
export function formattingLocale(code: string): string {
  try {
    return Intl.DateTimeFormat.supportedLocalesOf(code)[0] ?? 'en';
  } catch {
    return 'en';
  }
}
