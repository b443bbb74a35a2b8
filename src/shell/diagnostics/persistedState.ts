import { cachePersistor } from '@/core/query';
import { isSignInRecordKey, signOutMarkKey } from '@/core/session';
import { persistStorage, stopPendingChanges } from '@/core/storage';
import type { AppStore } from '@/core/store';
import { isKeptRedCheckInKey } from '@/state';
import { isJsonObject } from '@/vocabulary';

type Persisting = Pick<AppStore, 'persistor'>;

/** The content of "state.json", the file that the diagnostics dialog exports and imports. */
export type PersistedState = {
  appStorage: Record<string, unknown>;
  localStorage: Record<string, string>;
};

/**
 * Whether an export or import must leave out the key. A file with tokens or sign-in records could
 * give a stranger the user's session, or the user a stranger's. A `signOutMark` of another browser
 * would look like a sign-out and clear the session storage. A kept red check-in may belong to
 * another account.
 */
const belongsToSession = (key: string) =>
  ['id_token', 'access_token', signOutMarkKey].includes(key) ||
  isSignInRecordKey(key) ||
  isKeptRedCheckInKey(key);

function withoutSession<Value>(items: Record<string, Value>): Record<string, Value> {
  return Object.fromEntries(Object.entries(items).filter(([key]) => !belongsToSession(key)));
}

/** Never rejects, because the diagnostics must also work when the storage is broken. */
const flush = ({ persistor }: Persisting) =>
  Promise.allSettled([persistor.flush(), cachePersistor.persist()]);

/** Saves all pending changes. After that the app saves nothing until the page is reloaded. */
export async function stopPersisting(store: Persisting): Promise<void> {
  store.persistor.pause();
  await flush(store);
  await cachePersistor.stop();
  stopPendingChanges();
}

export async function readPersistedState(store: Persisting): Promise<PersistedState> {
  await flush(store);
  const appStorage: PersistedState['appStorage'] = {};
  for (const key of await persistStorage.keys()) {
    try {
      appStorage[key] = await persistStorage.getItem(key);
    } catch (error) {
      // `persistStorage` may be the session storage, which also holds items that are not JSON.
      if (!(error instanceof SyntaxError)) throw error;
    }
  }
  return { appStorage, localStorage: withoutSession({ ...localStorage }) };
}

function requireRecord(value: unknown, name: string): Record<string, unknown> {
  if (isJsonObject(value)) return { ...value };
  throw new Error(`The file has no "${name}" object`);
}

/** Parses an exported file. Throws if any part of it cannot be imported. */
export function parsePersistedState(text: string): PersistedState {
  const file = JSON.parse(text);
  const localItems = requireRecord(file?.localStorage, 'localStorage');
  if (Object.values(localItems).some((value) => typeof value !== 'string')) {
    throw new Error('The "localStorage" object of the file may hold only strings');
  }
  return {
    // Older app versions exported `appStorage` under the name `persistStorage`.
    appStorage: requireRecord(file.appStorage ?? file.persistStorage, 'appStorage'),
    localStorage: withoutSession(localItems as Record<string, string>),
  };
}

/** Overwrites the stored keys that `state` contains. The caller must then reload the page. */
export async function writePersistedState(store: Persisting, state: PersistedState): Promise<void> {
  await stopPersisting(store);
  for (const [key, text] of Object.entries(state.localStorage)) localStorage.setItem(key, text);
  for (const [key, value] of Object.entries(state.appStorage)) {
    await persistStorage.setItem(key, value);
  }
}
