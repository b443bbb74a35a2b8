import type { QueryParameters } from '../query';
import { get, path, post, put, remove } from './describeRequest';

export const immunizationApi = {
  getById: (id: string) => get(path`v1/immunization/${id}`),
  post: (immunization: object) => post('v1/immunization', immunization),
  putById: (id: string, immunization: object) => put(path`v1/immunization/${id}`, immunization),
  delete: (id: string) => remove(path`v1/immunization/${id}`),
  search: (query: QueryParameters = {}) => get(path`v1/immunization?${query}`),
};
