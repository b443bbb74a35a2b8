/*
 * Returns the plan definitions in the caller's language.
 */
import { requireQuery } from '../checks';
import type { Route } from '../route';

export default [
  {
    method: 'GET',
    path: '/cloud/api/v1/ombrivo/actions',
    answer({ query, locale, collections }) {
      requireQuery(query, 'brand');
      const { planDefinitions } = collections;
      // The collection is either one reply for both languages, recognised by its `results`, or a
      // record with a reply for each locale.
      return 'results' in planDefinitions ? planDefinitions : planDefinitions[locale];
    },
  },
] satisfies Route[];
