import type { SignInAttempt } from '@/core/identity';
import { getLoginUrl, isSignInRecordKey } from '@/core/session';
import { readLocalStorage } from '@/core/storage';
import { newId } from '@/vocabulary';

/** The state that a sign-in keeps across the redirect to the identity service. */
export type AuthenticationState = {
  /** The `SignInMode` at the departure. */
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

/** Removes the record as it returns it, so that no answer of the service is good twice. */
export function takeAuthenticationState(key: string): SavedState | undefined {
  const saved = readSavedState(key);
  if (saved) localStorage.removeItem(key);
  return saved;
}

function readSavedState(key: string): SavedState | undefined {
  const saved = isSignInRecordKey(key) ? readLocalStorage<SavedState | null>(key, null) : null;
  return saved?.nonce && typeof saved.nonce === 'string' ? saved : undefined;
}

/** An abandoned sign-in leaves its record behind, which may hold an invitation. */
function removeAbandonedStates(): void {
  for (const key of Object.keys(localStorage)) {
    const saved = readSavedState(key);
    if (saved && Date.now() - saved.savedAt > dayInMs) localStorage.removeItem(key);
  }
}

const unfinishedKey = 'unfinishedSignIn';

/** Lets a reload resume the steps after the tokens, with their invitation and their target. */
export const unfinishedSignIn = {
  save: (state: AuthenticationState) =>
    sessionStorage.setItem(unfinishedKey, JSON.stringify(state)),
  read: (): AuthenticationState | null =>
    JSON.parse(sessionStorage.getItem(unfinishedKey) ?? 'null'),
  remove: () => sessionStorage.removeItem(unfinishedKey),
};
