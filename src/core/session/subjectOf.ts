import { jwtDecode } from 'jwt-decode';

/** Returns the account id from an id token, without verifying its signature. */
export function subjectOf(idToken: string): string | undefined {
  try {
    return jwtDecode(idToken).sub;
  } catch {
    return undefined;
  }
}
