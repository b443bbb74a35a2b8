/*
 * Describes the requests about organizations: finding and changing them, their preferences,
 * sign-up, verification, invitations and analytics exports. Where a method takes a bare flag,
 * product or key, it wraps the value in an object so that the body or query names it.
 */
import type { QueryParameters } from '../query';
import { get, patch, path, post, put } from './describeRequest';

export const organizationApi = {
  search: (query: QueryParameters = {}) => get(path`v1/organization?${query}`),
  getById: (id: string) => get(path`v1/organization/${id}`),
  setup: (id: string, body: object) => post(path`v1/organization/setup/${id}`, body),
  // Without a product, the body still has the key `product`, with the value undefined.
  signUp: (product?: string) => post('v1/organization/signup', { product }),
  post: (organization: object) => post('v1/organization', organization),
  putById: (id: string, organization: object) => put(path`v1/organization/${id}`, organization),
  patchById: (id: string, changes: object) => patch(path`v1/organization/${id}`, changes),
  getPreference: (id: string) => get(path`v1/organization/${id}/preference`),
  putPreference: (id: string, preference: object) =>
    put(path`v1/organization/${id}/preference`, preference),
  verify: (id: string, verified: boolean) => post(path`v1/organization/${id}/verify`, { verified }),
  // The body is the `FormData` itself, not an object around it.
  inviteUpload: (id: string, form: FormData) =>
    post(path`v1/organization/${id}/invite/upload`, form),
  canChangeKey: (id: string, key: string) =>
    get(path`v1/organizations/${id}/canChangeUniquenessKey?${{ key }}`),
  exportAnalytics: (id: string, body: object) =>
    post(path`v1/organization/${id}/export/analytics`, body),
};
