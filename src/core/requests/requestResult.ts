/**
 * Why a request failed. After an error response, it has the HTTP status and the fields of the body;
 * a field `status` in the body overrides the HTTP status. Without a response, it is the browser's
 * own error, which has no status.
 */
export type RequestError = {
  status?: number;
  statusText?: string;
  url?: string;
  message?: string;
  [field: string]: unknown;
};

/** Has neither `data` nor `error` if a response with status 401 has ended the session. */
export type RequestResult<Data = unknown> = {
  data?: Data;
  /** The response headers. Only set if the response is read as text or as a blob. */
  headers?: Record<string, string>;
  error?: RequestError;
};
