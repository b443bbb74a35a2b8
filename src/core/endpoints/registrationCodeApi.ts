/*
 * Describes the requests that find, read, create, change, enable, delete and check registration
 * codes. Requests for one stored code take its id, but `verify` puts the code itself into the
 * path, and `verifyShortName` puts a short name into the query.
 */
import type { QueryParameters } from '../query';
import { get, patch, path, post, put, remove } from './describeRequest';

export const registrationCodeApi = {
  search: (query: QueryParameters = {}) => get(path`v1/RegistrationCode?${query}`),
  getById: (id: string) => get(path`v1/RegistrationCode/${id}`),
  post: (registrationCode: object) => post('v1/RegistrationCode', registrationCode),
  // Replacing goes to v2, whereas patching the same code goes to v1.
  putById: (id: string, registrationCode: object) =>
    put(path`v2/RegistrationCode/${id}`, registrationCode),
  enable: (id: string, body: object) => post(path`v1/RegistrationCode/${id}/enable`, body),
  patchById: (id: string, changes: object) => patch(path`v1/RegistrationCode/${id}`, changes),
  deleteById: (id: string) => remove(path`v1/RegistrationCode/${id}`),
  verify: (code: string) => get(path`v1/RegistrationCode/${code}/verify`),
  verifyShortName: (shortName: string) =>
    get(path`v1/RegistrationCode/shortName/check?${{ shortName }}`),
};
