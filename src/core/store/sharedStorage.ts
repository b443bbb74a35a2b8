import { appLogger } from '@/vocabulary';
import {
  type Changes,
  createPendingChanges,
  type PersistStorage,
  persistStorage,
} from '../storage';

/** The fields of a persisted slice, each as its own JSON text. */
type Fields = Record<string, string>;

const readDeadlineInMs = 2500;
const pauseBeforeSecondReadInMs = 300;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

const pendingOf = (key: string) => createPendingChanges<string>(`${key}.changes`);

/**
 * The storage of the persisted slices. An entry holds a whole slice and every tab writes its own
 * view of it, so only the fields that a tab has changed since it last looked go into the entry.
 */
export function createSharedStorage(
  storage: Pick<PersistStorage, 'getItem' | 'setItem' | 'removeItem'>,
) {
  const lastSeen = new Map<string, Fields>();
  const takeTurn = createTurns();
  // Older web views have none; there the app is alone.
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

    /** Fields that the app has just changed last from now on, even if the page is left at once. */
    keepChanges: (key: string, changes: Changes<string>) => pendingOf(key).add(changes),

    setItem(key: string, entry: string): Promise<void> {
      const own: Fields = JSON.parse(entry);
      // An entry that could not be read at the start may be sound: its fields stay until changed.
      const before = lastSeen.get(key) ?? own;
      // Compared now: when its turn comes, the changes of another tab may have been taken.
      const changes = changesBetween(before, own);
      lastSeen.set(key, own);

      return takeTurn(key, async () => {
        const isOwn = (name: string, text: string | null) => text === (own[name] ?? null);
        // An earlier write may have failed, and what other tabs are changing is theirs to write.
        const pending = Object.entries(pendingOf(key).read()).filter((field) => isOwn(...field));
        const all = { ...changes, ...Object.fromEntries(pending) };
        if (Object.keys(all).length === 0) return;

        await storage.setItem(key, JSON.stringify(change(await readFields(key), all)));
        channel?.postMessage(key);
        pendingOf(key).forget(isOwn);
      });
    },

    // What was seen stays known, so that a late write does not bring the removed fields back.
    removeItem(key: string): Promise<void> {
      return takeTurn(key, () => {
        pendingOf(key).clear();
        return storage.removeItem(key);
      });
    },

    /** The fields that other tabs have changed since this tab last looked. */
    takeForeignChanges(key: string): Promise<Record<string, unknown>> {
      return takeTurn(key, async () => {
        const fields = Object.entries(await readFields(key));
        const before = lastSeen.get(key) ?? {};
        // What is pending is newer than the entry, and is told once it is there.
        const pending = pendingOf(key).read();
        const changed = fields.filter(
          ([name, text]) => before[name] !== text && !(name in pending),
        );
        lastSeen.set(key, { ...before, ...Object.fromEntries(changed) });
        return Object.fromEntries(changed.map(([name, text]) => [name, JSON.parse(text)]));
      });
    },

    /** Tells the key of each entry that another tab writes. */
    onForeignChange(listener: (key: string) => void) {
      channel?.addEventListener('message', ({ data }) => listener(data));
    },
  };
}

/** Throws unless the entry and every field in it can be read. */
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

/** One reader or writer of an entry at a time, in all tabs where the browser has locks. */
function createTurns() {
  const { locks } = navigator;
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(key: string, work: () => Promise<Result>): Promise<Result> => {
    if (locks) return locks.request(key, work);
    const turn = last.then(work);
    last = turn.catch(() => undefined);
    return turn;
  };
}

export type SharedStorage = ReturnType<typeof createSharedStorage>;

export const sharedStorage = createSharedStorage(persistStorage);
