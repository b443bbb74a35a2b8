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
  /** Ready to send; only POST, PUT, PATCH and DELETE carry one. */
  body?: string | FormData;
  headers?: Record<string, string>;
  /** How the answer is read; JSON when absent. */
  type?: 'fileUpload' | 'pdf' | 'blob' | 'html';
  /** An unauthorised answer never ends the sign-in. */
  noRedirectToLogin?: boolean;
  /** Aborts the request and its repetitions. Uploads ignore it. */
  signal?: AbortSignal;
  id?: string;
};
