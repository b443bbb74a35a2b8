import type { Locale } from '../text';

/** Returns the English or the French text, depending on the locale. */
export type Say = (en: string, fr: string) => string;

export const sayIn =
  (locale: Locale): Say =>
  (en, fr) =>
    locale === 'fr' ? fr : en;
