let endSession: () => boolean = () => false;

/**
 * Says what a refused token does. The handler tells whether it ended the sign-in; pages that need
 * none just show the error.
 */
export function setRefusedSessionHandler(handler: () => boolean) {
  endSession = handler;
}

export function endRefusedSession(): boolean {
  return endSession();
}
