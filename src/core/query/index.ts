export {
  compositionResource,
  documentReferenceResource,
  editProfileMutation,
  patientSearchResource,
  tokenPublicPreferenceResource,
  tokenVerifyResource,
  verifyUserResource,
} from './coreResources';
export { extendQueryClient, type ResourceClient } from './extendQueryClient';
export { isMessageDescriptor } from './isMessageDescriptor';
export { keyByReference } from './keyByReference';
export { normalizeQueryOptions } from './normalizeQueryOptions';
export { normalizeResourceResponse } from './normalizeResourceResponse';
export { parseComposition } from './parseComposition';
export { parseDocument } from './parseDocument';
export { arrayOf, objectOf, searchOf } from './parseReply';
export { QueryClientRoot } from './QueryClientRoot';
export {
  cachePersistor,
  queryClient,
  setNetworkErrorHandler,
  syncCacheWithOtherTabs,
} from './queryClient';
export type { QueryError } from './queryError';
export { mergeQuery, omitQuery, parseQuery, stringifyQuery } from './queryString';
export { refetchRenderedQueries } from './renderedQueries';
export type {
  QueryParameters,
  ResourceDefinition,
  ResourceSearchResult,
} from './resourceDefinition';
export type { ResourceDocument } from './resourceDocument';
export { resourceFactory } from './resourceFactory';
export { restoreQueryCache } from './restoreQueryCache';
export { unwrapResponse } from './unwrapResponse';
export { type LazyResourceOptions, useLazyResourceQuery } from './useLazyResourceQuery';
export { useQueryClient } from './useQueryClient';
export { useResourceMutation } from './useResourceMutation';
export {
  type ResourceQueryOptions,
  type ResourceQueryResult,
  type ResourceResult,
  useResourceQuery,
} from './useResourceQuery';
