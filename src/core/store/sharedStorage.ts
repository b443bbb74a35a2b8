import { appLogger } from '../../vocabulary';
import { persistStorage } from '../storage';

type EntryStorage = Pick<typeof persistStorage, 'getItem' | 'setItem' | 'removeItem'>;

/** The fields of a persisted slice, each as its own JSON text. */
type Fields = Record<string, string>;

const readDeadlineInMs = 3000;
const readPauseInMs = 300;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * The storage of the persisted slices. An entry holds a whole slice, and every tab writes its own
 * view of it, so only the fields that a tab has changed since it last looked go into the entry.
 */
export function createSharedStorage(storage: EntryStorage) {
  const known = new Map<string, Fields>();
  const unreadable = new Set<string>();
  const channel =
    'BroadcastChannel' in globalThis ? new BroadcastChannel('persisted-slices') : undefined;
  const inTurn = createTurns();

  async function readInTime(key: string): Promise<string | null> {
    const tooLate = pause(readDeadlineInMs).then(() => {
      throw new Error('The storage does not answer');
    });
    return Promise.race([storage.getItem(key) as Promise<string | null>, tooLate]);
  }

  async function readFields(key: string): Promise<Fields> {
    return JSON.parse((await readInTime(key)) ?? '{}');
  }

  async function setAside(key: string) {
    const entry = await readInTime(key);
    if (entry !== null) await storage.setItem(`${key}.unreadable`, entry);
    await storage.removeItem(key);
    unreadable.delete(key);
  }

  return {
    async getItem(key: string): Promise<string | null> {
      try {
        const entry = await readInTime(key).catch(async () => {
          await pause(readPauseInMs);
          return readInTime(key);
        });
        known.set(key, JSON.parse(entry ?? '{}'));
        return entry;
      } catch (error) {
        unreadable.add(key);
        appLogger.error(error, `The stored state "${key}" cannot be read`);
        throw error;
      }
    },

    setItem(key: string, entry: string): Promise<void> {
      return inTurn(key, async () => {
        if (unreadable.has(key)) await setAside(key);
        const before = known.get(key) ?? {};
        const own: Fields = JSON.parse(entry);
        const changed = Object.keys({ ...before, ...own }).filter(
          (name) => before[name] !== own[name],
        );
        if (changed.length === 0) return;

        const stored = await readFields(key);
        for (const name of changed) {
          const text = own[name];
          if (text === undefined) delete stored[name];
          else stored[name] = text;
        }
        await storage.setItem(key, JSON.stringify(stored));
        known.set(key, own);
        channel?.postMessage(key);
      });
    },

    // What was known stays known, so a late write does not bring the removed fields back.
    removeItem(key: string): Promise<void> {
      return inTurn(key, async () => {
        await storage.removeItem(key);
      });
    },

    /** The fields that other tabs have changed since this tab last looked. */
    takeForeignChanges(key: string): Promise<Record<string, unknown>> {
      return inTurn(key, async () => {
        const before = known.get(key) ?? {};
        const stored = await readFields(key);
        known.set(key, { ...before, ...stored });
        const changed = Object.entries(stored).filter(([name, text]) => before[name] !== text);
        return Object.fromEntries(changed.map(([name, text]) => [name, JSON.parse(text)]));
      });
    },

    /** Tells the key of an entry that another tab has written. */
    onForeignChange(listener: (key: string) => void) {
      channel?.addEventListener('message', ({ data }) => listener(data));
    },
  };
}

/** One reader or writer of an entry at a time, across all tabs where the browser has locks. */
function createTurns() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(key: string, work: () => Promise<Result>): Promise<Result> => {
    if (navigator.locks) return navigator.locks.request(key, work);
    const turn = last.then(work);
    last = turn.catch(() => undefined);
    return turn;
  };
}

export type SharedStorage = ReturnType<typeof createSharedStorage>;

export const sharedStorage = createSharedStorage(persistStorage);
