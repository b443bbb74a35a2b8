/*
 * Returns the feed's categories as arranged by `sorted`, which receives the query.
 */
import type { Route } from '../route';
import { sorted } from '../sorted';

export default [
  {
    method: 'GET',
    path: '/feed/categories',
    answer: ({ query, collections }) => sorted(collections.categories, query),
  },
] satisfies Route[];
