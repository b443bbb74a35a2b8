import { jwtDecode } from 'jwt-decode';
import { createSelector } from 'reselect';
import { appLogger } from '@/vocabulary';
import { type AuthToken, selectAuthToken } from '../appState';

/** Each selector checks the expiry only once per token. Create a new selector to check it again. */
export const selectIsAuthenticated = () => createSelector([selectAuthToken()], isValidNow);

function isValidNow(token: AuthToken): boolean {
  if (!token) return false;
  try {
    const { exp = Number.POSITIVE_INFINITY } = jwtDecode(token);
    return Date.now() / 1000 <= exp;
  } catch (error) {
    appLogger.warn(error, 'Error during decode auth token');
    return false;
  }
}
