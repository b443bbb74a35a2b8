/*
 * Wraps the document endpoints as named requests and leaves the handling of success and failure to
 * the caller's `options`.
 */
import { documentReferenceApi } from '@/core/endpoints';
import { apiRequest, type NamedRequestOptions } from '@/core/requests';
import type { RawDocumentReference } from '@/fhir';

type Options = NamedRequestOptions<RawDocumentReference>;

const name = 'app/component/resourceAttachment/api/docRef';

export const ResourceAttachmentApi = {
  // The id is part of the request name, so loads of different documents have different names,
  // whereas patches share one name and uploads another.
  getById: (id: string, options: Options) =>
    apiRequest(`${name}/getById/${id}`, documentReferenceApi.getById(id), options),
  patchById: (id: string, patch: object, options: Options) =>
    apiRequest(`${name}/patchById`, documentReferenceApi.patchById(id, patch), options),
  postFile: (body: FormData, options: Options) =>
    apiRequest(`${name}/postFile`, documentReferenceApi.upload(body), options),
};
