export { authHeaders } from './authHeaders';
export { createApiReducer } from './createApiReducer';
export { type EntitiesState, entitiesReducer } from './entitiesReducer';
export { fetchJson } from './fetchJson';
export { fetchBlob, fetchText } from './fetchText';
export {
  apiRequest,
  type NamedRequest,
  type NamedRequestEvent,
  type NamedRequestOptions,
} from './namedRequestActions';
export { performRequest } from './performRequest';
export { setRefusedSessionHandler } from './refusedSession';
export { HttpMethod, JSON_HEADERS, type RequestDescription } from './requestDescription';
export { type JsonReply, type JsonRequest, requestJson } from './requestJson';
export { type ApiRequestState, type RequestMap, requestIn } from './requestMap';
export type { RequestError, RequestResult } from './requestResult';
export { getRequest, postRequest } from './requestShorthands';
export { requestsReducer } from './requestsReducer';
export { actionEffects, runEffect } from './runEffect';
export { type Service, serviceUrl } from './serviceUrl';
export { type UploadEvent, uploadWithProgress } from './uploadWithProgress';
export { type Requests, useRequests } from './useRequests';
export { performNamedApiRequest, watchNamedApiRequests } from './watchNamedApiRequests';
export { watchRequests } from './watchRequests';
export { withRequests } from './withRequests';
