import { requireFound } from '../checks';
import type { Route } from '../route';

export default [
  {
    method: 'GET',
    path: '/api/v1/ValueSet/:id/$expand',
    answer({ params, locale, collections }) {
      const { id, concepts } = requireFound(
        collections.valueSets.find((set) => set.id === params.id),
      );
      const contains = concepts.map(({ code, text }) => ({ code, display: text[locale] }));
      return { resourceType: 'ValueSet', id, expansion: { contains } };
    },
  },
] satisfies Route[];
