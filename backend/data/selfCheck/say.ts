import type { Locale } from '../text';

/** Picks the words of the language that is asked for. */
export type Say = (en: string, fr: string) => string;

export const sayIn =
  (locale: Locale): Say =>
  (en, fr) =>
    locale === 'fr' ? fr : en;
