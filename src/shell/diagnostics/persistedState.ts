import { cachePersistor } from '@/core/query';
import { isSignInRecordKey, signOutMarkKey } from '@/core/session';
import { persistStorage, stopPendingChanges } from '@/core/storage';
import type { AppStore } from '@/core/store';
import { isJsonObject } from '@/vocabulary';

type Persisting = Pick<AppStore, 'persistor'>;

/** The content of "state.json". */
export type PersistedState = {
  appStorage: Record<string, unknown>;
  localStorage: Record<string, string>;
};

/**
 * With the tokens and sign-in records a stranger could act as the user, or sign the user in as a
 * stranger. Another browser's mark would look like a sign-out, which clears the session storage.
 */
const belongsToSession = (key: string) =>
  ['id_token', 'access_token', signOutMarkKey].includes(key) || isSignInRecordKey(key);

function withoutSession<Value>(items: Record<string, Value>): Record<string, Value> {
  return Object.fromEntries(Object.entries(items).filter(([key]) => !belongsToSession(key)));
}

/** A storage that fails must not stop those who came to repair it. */
const flush = ({ persistor }: Persisting) =>
  Promise.allSettled([persistor.flush(), cachePersistor.persist()]);

/** Writes what is unsaved and then nothing more, until the page is loaded again. */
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
      // When the app uses session storage, that also holds other items, which are not JSON.
      if (!(error instanceof SyntaxError)) throw error;
    }
  }
  return { appStorage, localStorage: withoutSession({ ...localStorage }) };
}

function requireRecord(value: unknown, name: string): Record<string, unknown> {
  if (isJsonObject(value)) return { ...value };
  throw new Error(`The file has no "${name}" object`);
}

/** Throws unless the whole file can be imported. */
export function parsePersistedState(text: string): PersistedState {
  const file = JSON.parse(text);
  const localItems = requireRecord(file?.localStorage, 'localStorage');
  if (Object.values(localItems).some((value) => typeof value !== 'string')) {
    throw new Error('The "localStorage" object of the file may hold only strings');
  }
  return {
    // Earlier exports called it "persistStorage".
    appStorage: requireRecord(file.appStorage ?? file.persistStorage, 'appStorage'),
    localStorage: withoutSession(localItems as Record<string, string>),
  };
}

/** Keys that the state does not name stay as they are. The page must be loaded again afterwards. */
export async function writePersistedState(store: Persisting, state: PersistedState): Promise<void> {
  await stopPersisting(store);
  for (const [key, text] of Object.entries(state.localStorage)) localStorage.setItem(key, text);
  for (const [key, value] of Object.entries(state.appStorage)) {
    await persistStorage.setItem(key, value);
  }
}
