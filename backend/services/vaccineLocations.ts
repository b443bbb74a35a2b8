import { requireFound } from '../checks';
import type { Route } from '../route';

export default [
  {
    method: 'GET',
    path: '/cloud/api/v1/ombrivo/vaccine/locations',
    answer: ({ collections }) => ({
      resourceType: 'Bundle',
      id: 'vaccine-locations',
      type: 'searchset',
      entry: collections.locations.map((resource) => ({ resource })),
    }),
  },
  {
    method: 'GET',
    path: '/cloud/api/v1/ombrivo/vaccine/location/:id',
    answer: ({ params, collections }) =>
      requireFound(collections.locations.find(({ id }) => id === params.id)),
  },
] satisfies Route[];
