/*
 * Returns the stored app configuration unchanged, once the query has passed the check for `brand`.
 */
import { requireQuery } from '../checks';
import type { Route } from '../route';

export default [
  {
    method: 'GET',
    path: '/cloud/api/v1/ombrivo/appConfig',
    answer({ query, collections }) {
      requireQuery(query, 'brand');
      return collections.appConfig;
    },
  },
] satisfies Route[];
