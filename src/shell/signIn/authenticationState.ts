import type { SignInAttempt } from '@/core/identity';
import { getLoginUrl, isSignInRecordKey } from '@/core/session';
import { readLocalStorage } from '@/core/storage';
import { newId } from '@/vocabulary';

/** The state that a sign-in keeps across the redirect to the identity service. */
export type AuthenticationState = {
  /** The `SignInMode` in which the user left for the identity service. */
  action: string;
  email?: string;
  /** An invitation token. */
  token?: string;
  redirect?: string;
  marketingConsent?: string;
  loginCode?: string;
  product?: string;
};

type SavedState = AuthenticationState & { nonce: string; savedAt: number };

const dayInMs = 86_400_000;

export function saveAuthenticationState(state: AuthenticationState): SignInAttempt {
  removeAbandonedStates();
  const attempt = { state: newId(), nonce: newId(), redirectUri: getLoginUrl() };
  const saved: SavedState = { ...state, nonce: attempt.nonce, savedAt: Date.now() };
  localStorage.setItem(attempt.state, JSON.stringify(saved));
  return attempt;
}

/**
 * Returns and removes the state saved under `key`, so that the same reply of the identity service
 * can't be used twice.
 */
export function takeAuthenticationState(key: string): SavedState | undefined {
  const saved = readSavedState(key);
  if (saved) localStorage.removeItem(key);
  return saved;
}

function readSavedState(key: string): SavedState | undefined {
  const saved = isSignInRecordKey(key) ? readLocalStorage<SavedState | null>(key, null) : null;
  return saved?.nonce && typeof saved.nonce === 'string' ? saved : undefined;
}

/** Removes the records of abandoned sign-ins after a day, as they may contain an invitation. */
function removeAbandonedStates(): void {
  for (const key of Object.keys(localStorage)) {
    const saved = readSavedState(key);
    if (saved && Date.now() - saved.savedAt > dayInMs) localStorage.removeItem(key);
  }
}

const unfinishedKey = 'unfinishedSignIn';

/** State of a sign-in that has its tokens but is not complete. After a reload it is resumed. */
export const unfinishedSignIn = {
  save: (state: AuthenticationState) =>
    sessionStorage.setItem(unfinishedKey, JSON.stringify(state)),
  read: (): AuthenticationState | null =>
    JSON.parse(sessionStorage.getItem(unfinishedKey) ?? 'null'),
  remove: () => sessionStorage.removeItem(unfinishedKey),
};
