export type ChangeLocale = { type: 'app/LanguageToggle/CHANGE_LOCALE'; locale: string };

export function changeLocale(locale: string): ChangeLocale {
  return { type: 'app/LanguageToggle/CHANGE_LOCALE', locale };
}
