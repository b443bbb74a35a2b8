import { appLogger, newId } from '@/vocabulary';
import { readLocalStorage, writeLocalStorage } from '../storage';

const key = 'signOutMark';

/** Changes whenever a user's data leave the device. A page that knows an older one is outdated. */
export const signOutMark = {
  read: () => readLocalStorage<string | null>(key, null),
  renew(): void {
    const mark = newId();
    writeLocalStorage(key, mark);
    sessionStorage.setItem(key, mark);
  },
};

/**
 * Another tab's sign-out cannot clear the session storage of a tab that shows another site just
 * then. Call this once, at start-up, before anything reads that storage.
 */
export function clearOutdatedSessionStorage(): void {
  try {
    const mark = signOutMark.read();
    if (!mark || sessionStorage.getItem(key) === mark) return;
    sessionStorage.clear();
    sessionStorage.setItem(key, mark);
  } catch (error) {
    appLogger.error(error, 'The session storage could not be checked');
  }
}
