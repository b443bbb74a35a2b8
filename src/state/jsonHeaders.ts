import { readStoredToken } from '@/core/storage';

/** For the JSON calls to the app's own back end, signed in or not. */
export function jsonHeaders(): Record<string, string> {
  const token = readStoredToken();
  return {
    'Content-Type': 'application/json',
    ...(token ? { Authorization: `Bearer ${token}` } : {}),
  };
}
