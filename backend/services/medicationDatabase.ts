/*
 * Searches a fixed list of products by a part of their name, ignoring case, and gives the details
 * of one product.
 */
import { requireQuery } from '../checks';
import { productConcepts } from '../data/drugs';
import type { Route } from '../route';

const base = '/api/v1/medicationDatabase/productConcepts';

/**
 * The text `tablet` in `forms` comes out as `{ form: 'tablet' }`. An unknown id gives an empty
 * list, not an error.
 */
const lookup = (list: 'forms' | 'routes' | 'strengths', field: string): Route => ({
  method: 'GET',
  path: `${base}/:id/${list}`,
  answer: ({ params }) =>
    productConcepts.find(({ id }) => id === params.id)?.[list].map((text) => ({ [field]: text })) ??
    [],
});

export default [
  {
    method: 'GET',
    path: base,
    answer({ query }) {
      const text = requireQuery(query, 'name').toLowerCase();
      return productConcepts
        .filter(({ name }) => name.toLowerCase().includes(text))
        .map(({ id, name }) => ({ drugbank_pcid: id, display_name: name, name }));
    },
  },
  lookup('forms', 'form'),
  lookup('routes', 'route'),
  lookup('strengths', 'strengths'),
] satisfies Route[];
