/** The token of the last sign-in; it may have expired. */
export function readStoredToken(): string | null {
  try {
    return localStorage.getItem('id_token');
  } catch {
    // Some browsers close their storage to us, and the app must still start to say so.
    return null;
  }
}
