/*
 * Describes a value set's expansion; `$expand` is literal, since only `${` starts a substitution.
 */
import type { QueryParameters } from '../query';
import { get, path } from './describeRequest';

export const valueSetApi = {
  expand: (id: string, query: QueryParameters = {}) =>
    get(path`v1/ValueSet/${id}/$expand?${query}`),
};
