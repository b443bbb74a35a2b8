import { appLogger, newId } from '@/vocabulary';
import { createLock } from './createLock';
import { readLocalStorage, writeLocalStorage } from './localStorage';
import type { PersistStorage } from './persistStorage';
import { isSetAside } from './setAside';

/**
 * Adds `discard`, which takes effect even if the storage fails or hangs: a mark in local storage
 * makes the entry absent at once. The mark goes when the entry is removed or overwritten. Until
 * then each read tries the removal again.
 */
export function withDiscard(storage: Omit<PersistStorage, 'discard'>): PersistStorage {
  const withLock = createLock();
  const markKey = (key: string) => `${key}.discarded`;
  const readMark = (key: string) => readLocalStorage<string | null>(markKey(key), null);

  /** Removes the mark of a discarded entry, unless a later `discard` has replaced the mark. */
  function clearMark(key: string, mark: string | null): void {
    if (readMark(key) === mark) localStorage.removeItem(markKey(key));
  }

  async function removeSetAside(): Promise<void> {
    const copies = (await storage.keys()).filter(isSetAside);
    await Promise.all(copies.map((copy) => storage.removeItem(copy)));
  }

  const remove = (key: string, mark: string | null) =>
    withLock(markKey(key), async () => {
      // Another tab may have stored a new entry under the key, which must not be removed.
      if (readMark(key) !== mark) return;
      await Promise.all([storage.removeItem(key), removeSetAside()]);
      clearMark(key, mark);
    });

  return {
    ...storage,

    async getItem(key) {
      const mark = readMark(key);
      if (!mark) return storage.getItem(key);
      remove(key, mark).catch((error) =>
        appLogger.error(error, `The discarded entry "${key}" is still stored`),
      );
      return null;
    },

    async setItem(key, value) {
      const mark = readMark(key);
      if (!mark) return storage.setItem(key, value);
      await withLock(markKey(key), async () => {
        await storage.setItem(key, value);
        clearMark(key, mark);
      });
    },

    discard(key) {
      writeLocalStorage(markKey(key), newId());
      return remove(key, readMark(key));
    },
  };
}
