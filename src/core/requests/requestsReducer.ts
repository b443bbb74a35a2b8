/*
 * Keeps the state of each request under its id, from the start of the request until its reset. The
 * work on the map, including its totals, is left to the helpers of the request map.
 */
import type { RequestEvent } from './requestActions';
import { noRequests, type RequestMap, removeRequest, updateRequest } from './requestMap';

/**
 * Adds the type of this slice to the root state by declaration merging.
 */
declare module '../store/rootState' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: declaration merging needs an interface
  interface RootSlices {
    'app/api': RequestMap;
  }
}

export function requestsReducer(requests = noRequests, event: RequestEvent): RequestMap {
  switch (event.type) {
    case 'app/api/request':
      return updateRequest(requests, event.id, { loading: true, error: null });
    case 'app/api/request/success': {
      // A reset may come before the result. Without this check, the late result would create the
      // removed entry again.
      if (!requests.has(event.id)) return requests;
      const { response } = event;
      return updateRequest(requests, event.id, { loading: false, error: null, response });
    }
    case 'app/api/request/failure': {
      if (!requests.has(event.id)) return requests;
      // Turns a missing error into null, the value that the state uses for no error.
      const { error = null } = event;
      return updateRequest(requests, event.id, { loading: false, error, response: null });
    }
    case 'app/api/request/reset':
      return removeRequest(requests, event.id);
    default:
      return requests;
  }
}
