const namesByLocale = new Map<string, Intl.DisplayNames>();

/** The device's name for a country. Nothing in English, and for ours, which no device knows. */
export function localCountryName(code: string, locale: string): string | undefined {
  if (code === 'VM' || locale.startsWith('en')) return undefined;
  const names = namesByLocale.get(locale) ?? new Intl.DisplayNames(locale, { type: 'region' });
  namesByLocale.set(locale, names);
  return names.of(code);
}
