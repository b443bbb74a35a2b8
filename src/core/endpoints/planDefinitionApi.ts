/*
 * Describes the requests that find, read, create and change plan definitions. Patching goes to v2
 * of the API and the other requests to v1.
 */
import type { QueryParameters } from '../query';
import { get, patch, path, post, put } from './describeRequest';

export const planDefinitionApi = {
  getById: (id: string) => get(path`v1/plandefinition/${id}`),
  // With 'a' and 'b' the path ends in `template/a/b`. An undefined or empty variant adds nothing,
  // not even the slash.
  getTemplate: (name: string, variant?: string) =>
    get(path`v1/plandefinition/template/${name}` + (variant ? path`/${variant}` : '')),
  search: (query: QueryParameters = {}) => get(path`v1/plandefinition?${query}`),
  buildForPatient: (id: string, patientId: string) =>
    post(path`/v1/plandefinition/${id}/buildForPatient`, { patientId }),
  patchById: (id: string, changes: object) => patch(path`v2/plandefinition/${id}`, changes),
  putById: (id: string, planDefinition: object) =>
    put(path`v1/plandefinition/${id}`, planDefinition),
  post: (planDefinition: object) => post('v1/plandefinition', planDefinition),
};
