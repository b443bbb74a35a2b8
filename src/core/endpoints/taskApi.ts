/*
 * Describes the requests that find, read, create, change and clone tasks. The paths mix v1 and v2,
 * so a new method cannot simply copy its neighbour's version.
 */
import type { QueryParameters } from '../query';
import type { RequestDescription } from '../requests';
import { get, patch, path, post, put } from './describeRequest';

export const taskApi = {
  clone: (id: string) => put(path`v1/task/${id}/clone`),
  create: (task: object, query: QueryParameters = {}) => post(path`v2/task?${query}`, task),
  getById: (id: string) => get(path`v2/task/${id}`),
  // Either id may be left out; its key then goes into the query object as undefined.
  getFamilyTasks: (taskId?: string, carePlanId?: string) =>
    get(path`v1/tasks/family?${{ taskId, carePlanId }}`),
  getMyTasks: (query: QueryParameters = {}) => get(path`v1/tasks/my?${query}`),
  getQrById: (id: string) => get(path`v2/task/${id}/questionnaireResponse`),
  patchById: (id: string, changes: object) => patch(path`v2/task/${id}`, changes),
  verifyBirthDate: (id: string, birthDate: string) =>
    post(path`v1/task/${id}/associateUserByBdVerification`, { birthDate }),
  // `options` is spread last, so its fields replace those of the same name in the GET description.
  search: (
    query: QueryParameters = {},
    options?: Partial<RequestDescription>,
  ): RequestDescription => ({ ...get(path`v2/task?${query}`), ...options }),
  acceptReject: (id: string, body: object) => post(path`v2/task/${id}/videoAcceptReject`, body),
};
