let endSession: () => boolean = () => false;

/**
 * Sets the handler for responses with status 401. The handler returns whether it has ended the
 * session. It returns false on a page that works without a sign-in, and the code that made the
 * request then gets the error.
 */
export function setRefusedSessionHandler(handler: () => boolean) {
  endSession = handler;
}

export function endRefusedSession(): boolean {
  return endSession();
}
