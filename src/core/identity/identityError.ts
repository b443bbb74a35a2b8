/** A failed call of the identity service. The library's own error holds the request: it stays out. */
export class IdentityError extends Error {
  /** The service's name for the failure, such as "access_denied". */
  readonly code: string;

  constructor(code: string) {
    super(`The identity service failed: ${code}`);
    this.code = code;
  }

  static codeOf(failure: unknown): string {
    return failure instanceof IdentityError ? failure.code : 'unknown';
  }
}
