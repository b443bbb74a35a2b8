export const HttpMethod = {
  get: 'GET',
  post: 'POST',
  put: 'PUT',
  patch: 'PATCH',
  delete: 'DELETE',
} as const;
export type HttpMethod = (typeof HttpMethod)[keyof typeof HttpMethod];

export const JSON_HEADERS = { 'Content-Type': 'application/json' };

/** One request to the API, before it is made. */
export type RequestDescription = {
  method: HttpMethod;
  /** Relative to the API's base, or absolute. */
  endpoint: string;
  /** The serialised body. Ignored for GET. */
  body?: string | FormData;
  headers?: Record<string, string>;
  /** How the response is read. Defaults to JSON. */
  type?: 'fileUpload' | 'pdf' | 'blob' | 'html';
  /** Keeps the session even after a response with status 401. */
  noRedirectToLogin?: boolean;
  id?: string;
};
