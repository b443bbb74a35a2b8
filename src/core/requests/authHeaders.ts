import { readStoredToken } from '../storage';

/** The Authorization header, or no header without a token. For our own services only. */
export function authHeaders(token: string | false | null = readStoredToken()): {
  Authorization?: string;
} {
  return token ? { Authorization: `Bearer ${token}` } : {};
}
