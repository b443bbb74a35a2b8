import { appLogger, newId } from '@/vocabulary';
import { readLocalStorage, writeLocalStorage } from '../storage';

export const signOutMarkKey = 'signOutMark';

/** Changes whenever a user's data leave the device. A page that knows an older one is outdated. */
export const signOutMark = {
  read: () => readLocalStorage<string | null>(signOutMarkKey, null),
  renew(): void {
    const mark = newId();
    writeLocalStorage(signOutMarkKey, mark);
    sessionStorage.setItem(signOutMarkKey, mark);
  },
};

/**
 * Another tab's sign-out cannot clear the session storage of a tab that shows another site just
 * then. Call this once, at start-up, before anything reads that storage.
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
