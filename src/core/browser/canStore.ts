import { appLogger } from '@/vocabulary';

/** Also true if the storage is full: the browser supports it, and what it holds can be read. */
export function canStore(): boolean {
  try {
    localStorage.setItem('test', 'test');
    localStorage.removeItem('test');
    return true;
  } catch {
    return holdsEntries();
  }
}

function holdsEntries(): boolean {
  try {
    if (localStorage.length > 0) return true;
  } catch {
    // The browser blocks the storage.
  }
  appLogger.debug('User is using a browser that does not support local storage');
  return false;
}
