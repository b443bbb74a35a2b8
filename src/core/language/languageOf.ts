/** Returns "fr" for "fr-CA", and an empty string for a value that is no string. */
export function languageOf(locale: unknown): string {
  return typeof locale === 'string' ? locale.replace(/-.*/s, '') : '';
}
