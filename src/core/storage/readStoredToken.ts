/** Returns the id token of the last sign-in, which may have expired. */
export function readStoredToken(): string | null {
  try {
    return localStorage.getItem('id_token');
  } catch {
    // The browser may block local storage. The app must still start, to inform the user.
    return null;
  }
}
