/** A failed query or mutation. `status` is undefined when no response arrived. */
export class QueryError extends Error {
  readonly status?: number;
  readonly statusText?: string;
  /** The server's error details. */
  readonly issue?: { diagnostics?: string }[];

  constructor(message: string, response?: Response, issue?: { diagnostics?: string }[]) {
    super(message);
    this.name = 'QueryError';
    this.status = response?.status;
    this.statusText = response?.statusText;
    this.issue = issue;
  }
}

/** Replaces the browsers' differing messages, so that callers can compare against it. */
export const networkErrorMessage = 'Network error: Failed to fetch';
