let endSession: () => boolean = () => false;

/**
 * Sets the handler for responses with status 401. It returns whether it has ended the session. If
 * it has not, because the page works without a sign-in, the caller gets the error.
 */
export function setRefusedSessionHandler(handler: () => boolean) {
  endSession = handler;
}

export function endRefusedSession(): boolean {
  return endSession();
}
