/*
 * Describes the requests that search, read, create, change and delete medication statements. One
 * path with the id serves reading, patching, replacing and deleting, so the HTTP method alone
 * tells these apart.
 */
import type { QueryParameters } from '../query';
import { get, patch, path, post, put, remove } from './describeRequest';

export const medicationStatementApi = {
  getById: (id: string) => get(path`v1/MedicationStatement/${id}`),
  search: (query: QueryParameters = {}) => get(path`v1/MedicationStatement?${query}`),
  create: (statement: object) => post('v1/MedicationStatement', statement),
  patchById: (id: string, changes: object) => patch(path`v1/MedicationStatement/${id}`, changes),
  putById: (id: string, statement: object) => put(path`v1/MedicationStatement/${id}`, statement),
  deleteById: (id: string) => remove(path`v1/MedicationStatement/${id}`),
};
