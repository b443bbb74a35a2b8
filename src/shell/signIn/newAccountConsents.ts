import type { UserProfile } from '@/core/appState';
import { hashText } from '@/core/identity';
import { readLocalStorage, writeLocalStorage } from '@/core/storage';
import type { AuthenticationState } from './authenticationState';
import {
  choicesOf,
  type PendingConsents,
  readPendingConsents,
  writePendingConsents,
} from './pendingConsents';

const keyOf = (email: string) => `pendingConsents-new-${hashText(email.toLowerCase())}`;

/** The choices of a sign-up whose account exists already, kept until its first sign-in. */
export const newAccountConsents = {
  keep: (email: string, state: AuthenticationState) =>
    writeLocalStorage(keyOf(email), choicesOf(state)),

  /** Moves them to the signed-in account, unless the return of the sign-up has brought them. */
  handOver({ email }: UserProfile): void {
    const kept = email && readLocalStorage<PendingConsents | null>(keyOf(email), null);
    if (!kept) return;
    if (!readPendingConsents()) writePendingConsents(kept);
    localStorage.removeItem(keyOf(email));
  },
};
