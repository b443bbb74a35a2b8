import { subjectOf } from '@/core/session';
import { readLocalStorage, readStoredToken, writeLocalStorage } from '@/core/storage';

export type ConsentType = 'marketingConsent' | 'termsOfUse';

/** The choices of a sign-up, kept until the server has stored them. */
export type PendingConsents = {
  /** The `SignInMode` of the sign-up. */
  action: string;
  marketingConsent?: string;
  missing: readonly ConsentType[];
};

// One entry for each account: it outlives a sign-out, and must not be posted for somebody else.
const storageKey = () => `pendingConsents-${subjectOf(readStoredToken() ?? '')}`;

export function readPendingConsents(): PendingConsents | undefined {
  return readLocalStorage<PendingConsents | undefined>(storageKey(), undefined);
}

export function writePendingConsents(pending: PendingConsents): void {
  if (pending.missing.length > 0) writeLocalStorage(storageKey(), pending);
  else localStorage.removeItem(storageKey());
}
