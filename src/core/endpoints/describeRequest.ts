import { stringifyQuery } from '../query/queryString';
import type { QueryParameters } from '../query/resourceDefinition';
import { HttpMethod, JSON_HEADERS, type RequestDescription } from '../requests/requestDescription';
import { pathSegment } from '../safety';

/**
 * Template tag for endpoints. A string is encoded as one path segment, so that an id from the
 * address bar cannot reach another endpoint; a record becomes a query string.
 */
export function path(
  literals: TemplateStringsArray,
  ...values: (string | QueryParameters)[]
): string {
  const encoded = values.map((value) =>
    typeof value === 'object' ? stringifyQuery(value) : pathSegment(value),
  );
  return String.raw(literals, ...encoded);
}

function describe(method: HttpMethod, endpoint: string, body?: object): RequestDescription {
  if (body === undefined) return { method, endpoint };
  if (body instanceof FormData) return { method, endpoint, body };
  return { method, endpoint, body: JSON.stringify(body), headers: JSON_HEADERS };
}

export function get(endpoint: string): RequestDescription {
  return describe(HttpMethod.get, endpoint);
}

export function post(endpoint: string, body?: object): RequestDescription {
  return describe(HttpMethod.post, endpoint, body);
}

export function put(endpoint: string, body?: object): RequestDescription {
  return describe(HttpMethod.put, endpoint, body);
}

export function patch(endpoint: string, body: object): RequestDescription {
  return describe(HttpMethod.patch, endpoint, body);
}

export function remove(endpoint: string): RequestDescription {
  return describe(HttpMethod.delete, endpoint);
}
