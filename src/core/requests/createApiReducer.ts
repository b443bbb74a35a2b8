/*
 * Builds reducers that keep the state of named requests in a request map, keyed by the request's
 * name. An event without a name, or whose name has another prefix, returns the same map, so
 * several of these reducers can receive the same actions.
 */
import type { NamedRequestEvent } from './namedRequestActions';
import { noRequests, type RequestMap, updateRequest } from './requestMap';

/** Creates a reducer with the latest state of each request whose name begins with the prefix. */
export function createApiReducer(prefix: string) {
  return (requests = noRequests, event: NamedRequestEvent): RequestMap => {
    if (!event.name?.startsWith(prefix)) return requests;
    switch (event.type) {
      case 'APP/API/CLEAR':
        // Empties the whole map, not just the entry of `event.name`; the name only has to match
        // the prefix.
        return noRequests;
      case 'APP/API/REQUEST':
        // The change has no `response`, so an earlier response stays readable while the request
        // loads again.
        return updateRequest(requests, event.name, { loading: true, error: null });
      case 'APP/API/REQUEST_SUCCESS': {
        const { response } = event;
        return updateRequest(requests, event.name, { loading: false, error: null, response });
      }
      case 'APP/API/REQUEST_FAILURE': {
        const { error = null } = event;
        return updateRequest(requests, event.name, { loading: false, error, response: null });
      }
      default:
        return requests;
    }
  };
}
