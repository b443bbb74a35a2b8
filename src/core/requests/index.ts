export { authHeaders } from './authHeaders';
export { createApiReducer } from './createApiReducer';
export { entitiesReducer } from './entitiesReducer';
export { fetchJson } from './fetchJson';
export { fetchBlob, fetchText } from './fetchText';
export {
  apiRequest,
  type NamedRequestEvent,
  type NamedRequestOptions,
} from './namedRequestActions';
export { performRequest } from './performRequest';
export { setRefusedSessionHandler } from './refusedSession';
export { HttpMethod, JSON_HEADERS, type RequestDescription } from './requestDescription';
export { type JsonRequest, requestJson } from './requestJson';
export { type ApiRequestState, type RequestMap, requestIn } from './requestMap';
export type { RequestError, RequestResult } from './requestResult';
export { getRequest, postRequest } from './requestShorthands';
export { requestsReducer } from './requestsReducer';
export { actionEffects, runEffect } from './runEffect';
export { serviceUrl } from './serviceUrl';
export { waitWithLimit, withTimeLimit } from './startTimeLimit';
export { type UploadEvent, uploadWithProgress } from './uploadWithProgress';
export { useRequests } from './useRequests';
export { performNamedApiRequest, watchNamedApiRequests } from './watchNamedApiRequests';
export { watchRequests } from './watchRequests';
export { withRequests } from './withRequests';
