import type { QueryParameters } from '../query';
import { get, patch, path, post, put } from './describeRequest';

export const carePlanApi = {
  getById: (id: string) => get(path`v1/carePlan/${id}`),
  patchById: (id: string, changes: object) => patch(path`v1/carePlan/${id}`, changes),
  search: (query: QueryParameters = {}) => get(path`v1/careplan?${query}`),
  searchGroup: (query: QueryParameters = {}) => get(path`v1/careplan/group?${query}`),
  create: (carePlan: object) => post('v2/careplan', carePlan),
  add: (id: string, body: object) => post(path`v2/careplan/${id}/add`, body),
  updateCarePlanDetails: (id: string, details: object) =>
    put(path`v1/careplan/${id}/details`, details),
  recommendation: (id: string, query: QueryParameters = {}) =>
    get(path`v1/carePlan/${id}/recommendation?${query}`),
  linkPlanDefinition: (
    groupId: string,
    planDefinitionId: string,
    patientId: string,
    careTeam?: object,
  ) => post(path`v1/careplan/group/${groupId}/link/${planDefinitionId}`, { patientId, careTeam }),
  notify: (id: string) => post(path`v1/careplan/${id}/$notify`),
};
