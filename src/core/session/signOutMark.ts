import { appLogger, newId } from '@/vocabulary';
import { readLocalStorage, writeLocalStorage } from '../storage';

export const signOutMarkKey = 'signOutMark';

/** An id that changes with each sign-out. A page that started with an older one is outdated. */
export const signOutMark = {
  read: () => readLocalStorage<string | null>(signOutMarkKey, null),
  renew(): void {
    const mark = newId();
    writeLocalStorage(signOutMarkKey, mark);
    sessionStorage.setItem(signOutMarkKey, mark);
  },
};

/** Returns a function that tells whether somebody has signed out since this call, in any tab. */
export function watchForSignOut(): () => boolean {
  const markBefore = signOutMark.read();
  return () => signOutMark.read() !== markBefore;
}

/**
 * Clears the session storage if a sign-out in another tab could not, because this tab was showing
 * another site. Call this once, at start-up, before anything reads that storage.
 */
export function clearOutdatedSessionStorage(): void {
  try {
    const mark = signOutMark.read();
    if (!mark || sessionStorage.getItem(signOutMarkKey) === mark) return;
    sessionStorage.clear();
    sessionStorage.setItem(signOutMarkKey, mark);
  } catch (error) {
    appLogger.error(error, 'The session storage could not be checked');
  }
}
