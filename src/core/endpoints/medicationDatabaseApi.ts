/*
 * Describes lookups in the medication database: a search over product concepts, and the forms,
 * routes and strengths of one concept by its id. Without a query, the search passes an empty one.
 */
import type { QueryParameters } from '../query';
import { get, path } from './describeRequest';

export const medicationDatabaseApi = {
  getFormsByProductConcept: (id: string) =>
    get(path`v1/medicationDatabase/productConcepts/${id}/forms`),
  getRoutesByProductConcept: (id: string) =>
    get(path`v1/medicationDatabase/productConcepts/${id}/routes`),
  getStrengthsByProductConcept: (id: string) =>
    get(path`v1/medicationDatabase/productConcepts/${id}/strengths`),
  search: (query: QueryParameters = {}) =>
    get(path`v1/medicationDatabase/productConcepts?${query}`),
};
