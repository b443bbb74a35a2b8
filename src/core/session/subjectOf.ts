import { jwtDecode } from 'jwt-decode';

/** The account that an id token names; the signature is not checked. */
export function subjectOf(idToken: string): string | undefined {
  try {
    return jwtDecode(idToken).sub;
  } catch {
    return undefined;
  }
}
