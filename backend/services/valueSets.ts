/*
 * Expands a value set into the concepts whose text or synonym contains the filter, ignoring case.
 */
import { requireFound } from '../checks';
import { locales } from '../data/text';
import type { Route } from '../route';

export default [
  {
    method: 'GET',
    path: '/api/v1/ValueSet/:id/$expand',
    answer({ params, query, locale, collections }) {
      const { id, concepts } = requireFound(
        collections.valueSets.find((set) => set.id === params.id),
      );
      // A missing or unknown display language falls back to the locale of the call.
      const language = locales.find((known) => known === query.get('displayLanguage')) ?? locale;
      const matches = (text: string) =>
        text.toLowerCase().includes((query.get('filter') ?? '').toLowerCase());
      const contains = concepts.flatMap(({ code, text, synonym }) => {
        const display = text[language];
        // Each name is filtered by itself. If only the synonym matches, the concept still shows
        // its main text, but its designation lists just the synonym.
        const names = [display, ...(synonym ? [synonym[language]] : [])].filter(matches);
        const designation = synonym && names.map((value) => ({ language, value }));
        return names.length > 0 ? { code, display, designation } : [];
      });
      return { resourceType: 'ValueSet', id, expansion: { contains } };
    },
  },
] satisfies Route[];
