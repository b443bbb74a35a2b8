import type { Collections } from '../collections';
import type { Account } from '../data/accounts';

/** Letter case does not matter in an e-mail address. */
export function findAccount({ accounts }: Collections, email: unknown): Account | undefined {
  return accounts.find((account) => account.email === String(email).toLowerCase());
}
