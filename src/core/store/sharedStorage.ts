import { appLogger } from '@/vocabulary';
import {
  type Changes,
  createPendingChanges,
  type PersistStorage,
  persistStorage,
} from '../storage';

/** The fields of a persisted slice, each as its own JSON string. */
type Fields = Record<string, string>;

const readDeadlineInMs = 2500;
const pauseBeforeSecondReadInMs = 300;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

const pendingOf = (key: string) => createPendingChanges<string>(`${key}.changes`);

/**
 * The redux-persist storage, shared by all tabs. An entry holds a whole slice, so a tab merges in
 * only the fields that it changed since its last read or write, and leaves the others as they are.
 */
export function createSharedStorage(
  storage: Pick<PersistStorage, 'getItem' | 'setItem' | 'removeItem'>,
) {
  const lastSeen = new Map<string, Fields>();
  const withLock = createLock();
  // Older web views lack BroadcastChannel, but they have no other tabs either.
  const channel =
    'BroadcastChannel' in globalThis ? new BroadcastChannel('persisted-slices') : undefined;

  function read(key: string): Promise<string | null> {
    const tooLate = pause(readDeadlineInMs).then(() => {
      throw new Error('The storage does not answer');
    });
    return Promise.race([storage.getItem(key) as Promise<string | null>, tooLate]);
  }

  async function readPatiently(key: string): Promise<string | null> {
    try {
      return await read(key);
    } catch (error) {
      appLogger.error(error, `The stored state "${key}" could not be read`);
      await pause(pauseBeforeSecondReadInMs);
      return read(key);
    }
  }

  async function readFields(key: string): Promise<Fields> {
    return JSON.parse((await read(key)) ?? '{}');
  }

  return {
    async getItem(key: string): Promise<string | null> {
      const entry = await readPatiently(key);
      let fields: Fields = {};
      try {
        fields = parseAll(entry ?? '{}');
      } catch (error) {
        appLogger.error(error, `The stored state "${key}" is damaged and was set aside`);
        await storage.setItem(`${key}.unreadable`, entry);
        await storage.removeItem(key);
      }
      lastSeen.set(key, fields);
      return JSON.stringify(change(fields, pendingOf(key).read()));
    },

    /** Saves changed fields synchronously, so that they survive an immediate unload. */
    keepChanges: (key: string, changes: Changes<string>) => pendingOf(key).add(changes),

    setItem(key: string, entry: string): Promise<void> {
      const own: Fields = JSON.parse(entry);
      // An entry that failed to read at start-up may be intact: only changed fields overwrite it.
      const before = lastSeen.get(key) ?? own;
      // Diffed before waiting for the lock: meanwhile another tab's changes may update `lastSeen`.
      const changes = changesBetween(before, own);
      lastSeen.set(key, own);

      return withLock(key, async () => {
        const isOwn = (name: string, text: string | null) => text === (own[name] ?? null);
        // Retries this tab's pending changes from failed writes; other tabs write their own.
        const pending = Object.entries(pendingOf(key).read()).filter((field) => isOwn(...field));
        const all = { ...changes, ...Object.fromEntries(pending) };
        if (Object.keys(all).length === 0) return;

        await storage.setItem(key, JSON.stringify(change(await readFields(key), all)));
        channel?.postMessage(key);
        pendingOf(key).forget(isOwn);
      });
    },

    // `lastSeen` is kept, so that a late write does not restore the removed fields.
    removeItem(key: string): Promise<void> {
      return withLock(key, () => {
        pendingOf(key).clear();
        return storage.removeItem(key);
      });
    },

    /** Returns the fields that other tabs changed since this tab's last read or write. */
    takeForeignChanges(key: string): Promise<Record<string, unknown>> {
      return withLock(key, async () => {
        const fields = Object.entries(await readFields(key));
        const before = lastSeen.get(key) ?? {};
        // A pending field is newer than the entry; its own write will broadcast it.
        const pending = pendingOf(key).read();
        const changed = fields.filter(
          ([name, text]) => before[name] !== text && !(name in pending),
        );
        lastSeen.set(key, { ...before, ...Object.fromEntries(changed) });
        return Object.fromEntries(changed.map(([name, text]) => [name, JSON.parse(text)]));
      });
    },

    /** Calls the listener with the key of each entry that another tab writes. */
    onForeignChange(listener: (key: string) => void) {
      channel?.addEventListener('message', ({ data }) => listener(data));
    },
  };
}

/** Throws unless the entry and every field in it are valid JSON. */
function parseAll(entry: string): Fields {
  const fields: Fields = JSON.parse(entry);
  for (const text of Object.values(fields)) JSON.parse(text);
  return fields;
}

function changesBetween(before: Fields, after: Fields): Changes<string> {
  const names = Object.keys({ ...before, ...after });
  return Object.fromEntries(
    names.filter((name) => before[name] !== after[name]).map((name) => [name, after[name] ?? null]),
  );
}

function change(fields: Fields, changes: Changes<string>): Fields {
  const all = Object.entries({ ...fields, ...changes });
  return Object.fromEntries(all.filter((field): field is [string, string] => field[1] !== null));
}

/** A mutex for storage entries: across tabs with the Web Locks API, else within this tab. */
function createLock() {
  const { locks } = navigator;
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(key: string, work: () => Promise<Result>): Promise<Result> => {
    if (locks) return locks.request(key, work);
    const result = last.then(work);
    last = result.catch(() => undefined);
    return result;
  };
}

export type SharedStorage = ReturnType<typeof createSharedStorage>;

export const sharedStorage = createSharedStorage(persistStorage);
