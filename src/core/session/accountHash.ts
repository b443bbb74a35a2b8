import { hashText } from '../identity/hashText';
import { readStoredToken } from '../storage';
import { subjectOf } from './subjectOf';

/**
 * Returns a hash of an account's id: by default that of the signed-in account, or undefined if there
 * is none. Use it in the keys of entries that wait for an account beyond its sign-out, so that they
 * don't name it. Call it before the sign-out removes the token.
 */
export function accountHash(id = subjectOf(readStoredToken() ?? '')): string | undefined {
  return id && hashText(id);
}
