/*
 * Serves the vaccine locations, all in one search bundle or a single one by its id. Both answers
 * go through `withLocalLinks`, so that links to government pages lead to this back end at the
 * origin of the call.
 */
import { requireFound } from '../checks';
import type { Route } from '../route';
import { withLocalLinks } from '../withLocalLinks';

export default [
  {
    method: 'GET',
    path: '/cloud/api/v1/ombrivo/vaccine/locations',
    answer: ({ collections, origin }) => ({
      resourceType: 'Bundle',
      id: 'vaccine-locations',
      type: 'searchset',
      entry: withLocalLinks(collections.locations, origin).map((resource) => ({ resource })),
    }),
  },
  {
    method: 'GET',
    path: '/cloud/api/v1/ombrivo/vaccine/location/:id',
    answer: ({ params, collections, origin }) =>
      withLocalLinks(
        requireFound(collections.locations.find(({ id }) => id === params.id)),
        origin,
      ),
  },
] satisfies Route[];
