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

/** Keeps the consents of a sign-up from the creation of the account until its first sign-in. */
export const newAccountConsents = {
  keep: (email: string, state: AuthenticationState) =>
    writeLocalStorage(keyOf(email), choicesOf(state)),

  /**
   * Makes the kept consents pending for the signed-in account, unless the account already has
   * pending consents.
   */
  handOver({ email }: UserProfile): void {
    const kept = email && readLocalStorage<PendingConsents | null>(keyOf(email), null);
    if (!kept) return;
    if (!readPendingConsents()) writePendingConsents(kept);
    localStorage.removeItem(keyOf(email));
  },
};
