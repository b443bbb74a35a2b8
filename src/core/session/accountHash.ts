import { hashText } from '../identity/hashText';
import { readStoredToken } from '../storage';
import { subjectOf } from './subjectOf';

/**
 * Returns a hash of the signed-in account's id, or undefined if nobody is signed in. Use it in the
 * keys of entries that wait for an account beyond its sign-out, so that they don't name it. Call it
 * before the sign-out removes the token.
 */
export function accountHash(): string | undefined {
  const id = subjectOf(readStoredToken() ?? '');
  return id && hashText(id);
}
