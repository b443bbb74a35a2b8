import type { QueryParameters } from '../query';
import type { RequestDescription } from '../requests';
import { get, patch, path, post, put, remove } from './describeRequest';

export const documentReferenceApi = {
  getById: (id: string) => get(path`v2/DocumentReference/${id}`),
  search: (query: QueryParameters = {}) => get(path`v2/DocumentReference?${query}`),
  post: (document: object) => post('v2/DocumentReference', document),
  patchById: (id: string, changes: object) => patch(path`v2/DocumentReference/${id}`, changes),
  putById: (id: string, document: object) => put(path`v2/DocumentReference/${id}`, document),
  delete: (id: string) => remove(path`v2/DocumentReference/${id}`),
  upload: (form: FormData) => post('/v2/DocumentReference/upload', form),
  viewById: (id: string, name: string) => get(path`v2/DocumentReference/${id}/view/${name}`),
  downloadById: (id: string, name: string, query: QueryParameters = {}): RequestDescription => ({
    ...get(path`v2/DocumentReference/${id}/download/${name}?${query}`),
    type: 'blob',
  }),
};
