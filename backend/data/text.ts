export const locales = ['en', 'fr'] as const;
export type Locale = (typeof locales)[number];

/** A text in both languages. */
export type Text = Record<Locale, string>;
