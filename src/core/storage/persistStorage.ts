import { clear, del, get, keys, set } from 'idb-keyval';
import { nativeBridge } from '../native';
import { runtimeConfig } from '../settings';

export type PersistStorage = {
  /** Null when nothing is stored under the key. */
  getItem: (key: string) => Promise<unknown>;
  setItem: (key: string, value: unknown) => Promise<void>;
  removeItem: (key: string) => Promise<void>;
  clear: () => Promise<void>;
  keys: () => Promise<string[]>;
};

const parse = (text: string | null) => (text === null ? null : JSON.parse(text));

function deviceStorage(): PersistStorage {
  const storage = nativeBridge.getPlugin('Storage');
  return {
    getItem: async (key) => parse((await storage.get({ key })).value),
    setItem: (key, value) => storage.set({ key, value: JSON.stringify(value) }),
    removeItem: (key) => storage.remove({ key }),
    clear: () => storage.clear(),
    keys: async () => (await storage.keys()).keys,
  };
}

const browserStorage: PersistStorage = {
  getItem: async (key) => (await get(key)) ?? null,
  setItem: set,
  removeItem: del,
  clear: () => clear(),
  keys: () => keys<string>(),
};

/** For installations that keep nothing on the device: it lasts as long as the tab. */
const tabStorage: PersistStorage = {
  getItem: async (key) => parse(sessionStorage.getItem(key)),
  setItem: async (key, value) => sessionStorage.setItem(key, JSON.stringify(value)),
  removeItem: async (key) => sessionStorage.removeItem(key),
  clear: async () => sessionStorage.clear(),
  keys: async () => Object.keys(sessionStorage),
};

function chooseStorage(): PersistStorage {
  if (!runtimeConfig.settings.PERSIST_CACHE) return tabStorage;
  return nativeBridge.isNative ? deviceStorage() : browserStorage;
}

/** Where the query cache and the persisted slices live. */
export const persistStorage = chooseStorage();
