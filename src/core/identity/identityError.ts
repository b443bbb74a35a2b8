/**
 * A failed call to the identity service. Only the error code is kept, because the library's own
 * error contains the request.
 */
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
