import { accountHash } from '@/core/session';
import { readLocalStorage, writeLocalStorage } from '@/core/storage';
import type { AuthenticationState } from './authenticationState';

export type ConsentType = 'marketingConsent' | 'termsOfUse';

/** The consents of a sign-up that the server has not stored yet. */
export type PendingConsents = Pick<AuthenticationState, 'action' | 'marketingConsent'> & {
  missing: readonly ConsentType[];
};

const keyPrefix = 'pendingConsents-';

// Each account has its own entry, because pending consents stay stored after a sign-out and must
// not be posted for another account.
const ownKey = () => `${keyPrefix}account-${accountHash()}`;

export function choicesOf({ action, marketingConsent }: AuthenticationState): PendingConsents {
  return { action, marketingConsent, missing: ['marketingConsent', 'termsOfUse'] };
}

/** Whether there are pending consents of any account. */
export function arePendingConsentsStored(): boolean {
  try {
    return Object.keys(localStorage).some((key) => key.startsWith(keyPrefix));
  } catch {
    // The browser may block local storage. The app must still start, to inform the user.
    return false;
  }
}

export function readPendingConsents(): PendingConsents | undefined {
  return readLocalStorage<PendingConsents | undefined>(ownKey(), undefined);
}

export function writePendingConsents(pending: PendingConsents): void {
  if (pending.missing.length > 0) writeLocalStorage(ownKey(), pending);
  else localStorage.removeItem(ownKey());
}
