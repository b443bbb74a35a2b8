import { requireFound } from '../checks';
import type { Route } from '../route';

export default [
  {
    method: 'GET',
    path: '/api/v2/documentreference/:id',
    answer: ({ params, collections }) =>
      requireFound(collections.documentReferences.find(({ id }) => id === params.id)),
  },
] satisfies Route[];
