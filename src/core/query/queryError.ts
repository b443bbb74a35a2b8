/** A failed query or mutation. One that got no answer has no status. */
export class QueryError extends Error {
  readonly status?: number;
  readonly statusText?: string;
  /** What the server tells, line by line. */
  readonly issue?: { diagnostics?: string }[];

  constructor(message: string, response?: Response, issue?: { diagnostics?: string }[]) {
    super(message);
    this.name = 'QueryError';
    this.status = response?.status;
    this.statusText = response?.statusText;
    this.issue = issue;
  }
}

/** Browsers word it differently; whoever shows an error compares with this text. */
export const networkErrorMessage = 'Network error: Failed to fetch';
