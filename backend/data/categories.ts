import { type Locale, locales, type Text } from './text';

const names = {
  advice: { text: { en: 'Health advice', fr: 'Conseils santé' }, priority: 3 },
  vaccines: { text: { en: 'Vaccines', fr: 'Vaccins' }, priority: 2 },
  travel: { text: { en: 'Travel', fr: 'Voyages' }, priority: 1 },
  // Without a priority a category has no tab among the updates.
  community: { text: { en: 'Community', fr: 'Communauté' }, priority: 0 },
  // Categories of the vaccine FAQ.
  vaccineSafety: { text: { en: 'Safety', fr: 'Sécurité' }, priority: 6 },
  vaccineVisit: { text: { en: 'Before', fr: 'Avant' }, priority: 5 },
  vaccineAfter: { text: { en: 'After', fr: 'Après' }, priority: 4 },
} satisfies Record<string, { text: Text; priority: number }>;

export type CategoryName = keyof typeof names;

// The text of a category has one language, so there is a row for each language. The app shows only
// categories that have items.
const rows = locales.flatMap((locale) =>
  Object.entries(names).map(([name, { text, priority }]) => ({
    name,
    locale,
    text: text[locale],
    priority,
  })),
);

export const categories = rows.map(({ text, priority }, index) => ({
  id: index + 1,
  text,
  priority,
}));

export const categoryId = (name: CategoryName, locale: Locale) =>
  rows.findIndex((row) => row.name === name && row.locale === locale) + 1;
