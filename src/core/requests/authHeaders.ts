import { readStoredToken } from '../storage';

/** Returns the Authorization header, if there is a token. Send it to our own services only. */
export function authHeaders(token: string | false | null = readStoredToken()): {
  Authorization?: string;
} {
  return token ? { Authorization: `Bearer ${token}` } : {};
}
