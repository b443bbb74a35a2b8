import { clear, createStore, del, get, keys, set, type UseStore } from 'idb-keyval';
import { nativeBridge } from '../native';
import { runtimeConfig } from '../settings';
import { withDiscard } from './withDiscard';

export type PersistStorage = {
  /** Null when nothing is stored under the key. */
  getItem: (key: string) => Promise<unknown>;
  setItem: (key: string, value: unknown) => Promise<void>;
  removeItem: (key: string) => Promise<void>;
  /**
   * Removes the entry, and all entries that `setAside` has moved. `getItem` no longer returns the
   * entry, even if the storage fails to remove it.
   */
  discard: (key: string) => Promise<void>;
  clear: () => Promise<void>;
  keys: () => Promise<string[]>;
};

type Backend = Omit<PersistStorage, 'discard'>;

const parse = (text: string | null) => (text === null ? null : JSON.parse(text));

function deviceStorage(): Backend {
  const storage = nativeBridge.getPlugin('Storage');
  return {
    getItem: async (key) => parse((await storage.get({ key })).value),
    setItem: (key, value) => storage.set({ key, value: JSON.stringify(value) }),
    removeItem: (key) => storage.remove({ key }),
    clear: () => storage.clear(),
    keys: async () => (await storage.keys()).keys,
  };
}

/**
 * When a page is left, WebKit freezes it with its open transactions, which then block the database
 * for every later page. So each transaction is committed along with its request, and a write after
 * `pagehide` fails at once. `sharedStorage` keeps the changes of a failed write and retries them.
 */
function openDatabase(): UseStore {
  const database = createStore('keyval-store', 'keyval');
  let isLeft = false;
  window.addEventListener('pagehide', () => {
    isLeft = true;
  });
  // The page may return from the back/forward cache.
  window.addEventListener('pageshow', () => {
    isLeft = false;
  });
  return async (mode, request) => {
    if (isLeft && mode === 'readwrite') throw new Error('The page was left before this write');
    return database(mode, (store) => {
      const result = request(store);
      // Older browsers lack `commit`.
      store.transaction.commit?.();
      return result;
    });
  };
}

function browserStorage(): Backend {
  const database = openDatabase();
  return {
    getItem: async (key) => (await get(key, database)) ?? null,
    setItem: (key, value) => set(key, value, database),
    removeItem: (key) => del(key, database),
    clear: () => clear(database),
    keys: () => keys<string>(database),
  };
}

/** Used in installations without `PERSIST_CACHE`. The entries last until the tab is closed. */
const tabStorage: Backend = {
  getItem: async (key) => parse(sessionStorage.getItem(key)),
  setItem: async (key, value) => sessionStorage.setItem(key, JSON.stringify(value)),
  removeItem: async (key) => sessionStorage.removeItem(key),
  clear: async () => sessionStorage.clear(),
  keys: async () => Object.keys(sessionStorage),
};

function chooseStorage(): Backend {
  if (!runtimeConfig.settings.PERSIST_CACHE) return tabStorage;
  return nativeBridge.isNative ? deviceStorage() : browserStorage();
}

/** Stores the query cache and the persisted slices. */
export const persistStorage = withDiscard(chooseStorage());
