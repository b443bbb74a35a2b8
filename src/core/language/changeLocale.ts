export type ChangeLocale = {
  type: 'app/LanguageToggle/CHANGE_LOCALE';
  locale: string;
  /** The language comes from the account or from a questionnaire, not from the user. */
  isAdopted?: true;
};

/** For a choice of the user, which the language of the account no longer replaces. */
export function changeLocale(locale: string): ChangeLocale {
  return { type: 'app/LanguageToggle/CHANGE_LOCALE', locale };
}

/** Changes the language without a choice of the user. */
export function adoptLocale(locale: string): ChangeLocale {
  return { ...changeLocale(locale), isAdopted: true };
}
