/**
 * Why a request failed. An answer gives its status and, laid over that, the fields of its body;
 * a request without an answer gives the browser's own error, which has no status.
 */
export type RequestError = {
  status?: number;
  statusText?: string;
  url?: string;
  message?: string;
  [field: string]: unknown;
};

/** Neither data nor an error stands for a refused request that has ended the sign-in. */
export type RequestResult<Data = unknown> = {
  data?: Data;
  /** Of answers read as text or bytes only. */
  headers?: Record<string, string>;
  error?: RequestError;
};
