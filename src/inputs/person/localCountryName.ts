const namesByLocale = new Map<string, Intl.DisplayNames>();

/**
 * Returns the browser's name for a country in the given locale. Returns undefined in English, and
 * for Velmora, which browsers do not know.
 */
export function localCountryName(code: string, locale: string): string | undefined {
  if (code === 'VM' || locale.startsWith('en')) return undefined;
  const names = namesByLocale.get(locale) ?? new Intl.DisplayNames(locale, { type: 'region' });
  namesByLocale.set(locale, names);
  return names.of(code);
}
