import { delay } from '@/fhir';
import { appLogger } from '@/vocabulary';
import { waitWithLimit } from '../requests/startTimeLimit';
import {
  type Changes,
  createLock,
  createPendingChanges,
  type PersistStorage,
  persistStorage,
  setAside,
} from '../storage';

/** The fields of a persisted slice, each as its own JSON string. */
type Fields = Record<string, string>;

/**
 * Combines a stored slice with the fields that the app changed while the slice could not be read.
 * Returns the new values of those fields.
 */
export type MergeUnread<State> = (
  stored: Partial<State>,
  changed: Partial<State>,
) => Partial<State>;

type Values = Record<string, unknown>;

const readDeadlineInMs = 2500;
const pauseBeforeSecondReadInMs = 300;

const pendingOf = (key: string) => createPendingChanges<string>(`${key}.changes`);
const unmergedOf = (key: string) => createPendingChanges<string>(`${key}.unmerged`);

/**
 * The redux-persist storage, shared by all tabs. An entry holds a whole slice, so a tab merges in
 * only the fields that it changed since its last read or write, and leaves the others as they are.
 *
 * An entry that cannot be read is never written. The changes wait as "unmerged" until a read
 * succeeds, in this run or a later one.
 */
export function createSharedStorage(
  storage: Pick<PersistStorage, 'getItem' | 'setItem' | 'removeItem' | 'discard'>,
) {
  const lastSeen = new Map<string, Fields>();
  const ownChanges = new Map<string, Changes<string>>();
  const unreadKeys = new Set<string>();
  const merges = new Map<string, MergeUnread<Values>>();
  const listKeys = new Set<string>();
  const listeners: ((key: string) => void)[] = [];
  const withLock = createLock();
  // Older web views lack BroadcastChannel, but they have no other tabs either.
  const channel =
    'BroadcastChannel' in globalThis ? new BroadcastChannel('persisted-slices') : undefined;

  const read = (key: string) =>
    waitWithLimit(storage.getItem(key) as Promise<string | null>, readDeadlineInMs);

  async function readPatiently(key: string): Promise<string | null> {
    try {
      return await read(key);
    } catch (error) {
      appLogger.error(error, `The stored state "${key}" could not be read`);
      await delay(pauseBeforeSecondReadInMs);
      return read(key);
    }
  }

  async function readFields(key: string): Promise<Fields> {
    return JSON.parse((await read(key)) ?? '{}');
  }

  /** Returns the current slice: the fields just read, with the pending and unmerged changes. */
  function adopt(key: string, fields: Fields): Fields {
    lastSeen.set(key, fields);
    unreadKeys.delete(key);
    const stored = change(fields, pendingOf(key).read());
    const unmerged = change({}, unmergedOf(key).read());
    if (Object.keys(unmerged).length === 0) return stored;

    const merge = merges.get(key);
    const merged = merge ? toFields(merge(toValues(stored), toValues(unmerged))) : unmerged;
    keepChanges(key, merged);
    unmergedOf(key).clear();
    return change(stored, merged);
  }

  /** Saves changed fields synchronously, so that they survive an immediate unload. */
  function keepChanges(key: string, changes: Changes<string>): void {
    ownChanges.set(key, { ...ownChanges.get(key), ...changes });
    (unreadKeys.has(key) ? unmergedOf : pendingOf)(key).add(changes);
  }

  // `lastSeen` is kept, so that a late write does not restore the removed fields.
  function removeItem(key: string): Promise<void> {
    pendingOf(key).clear();
    unmergedOf(key).clear();
    return storage.discard(key);
  }

  return {
    keepChanges,
    removeItem,
    /** Sets the merge function of a slice. Without one, changed fields replace the stored ones. */
    setMergeUnread: (key: string, merge: MergeUnread<Values>) => merges.set(key, merge),
    /** Lets several tabs add to the same list of a slice. Otherwise the last list would win. */
    mergeLists: (key: string) => listKeys.add(key),
    isUnread: (key: string) => unreadKeys.has(key),
    /** Removes an entry that could not be read. A reset of the slice would not overwrite it. */
    removeIfUnread: async (key: string) => unreadKeys.has(key) && removeItem(key),

    async getItem(key: string): Promise<string | null> {
      let entry: string | null;
      try {
        entry = await readPatiently(key);
      } catch (error) {
        appLogger.error(error, `The app starts without the stored state "${key}"`);
        unreadKeys.add(key);
        return JSON.stringify(change({}, unmergedOf(key).read()));
      }
      let fields: Fields = {};
      try {
        fields = parseAll(entry ?? '{}');
      } catch (error) {
        appLogger.error(error, `The stored state "${key}" is damaged and was set aside`);
        await setAside(storage, key, entry);
      }
      return JSON.stringify(adopt(key, fields));
    },

    async setItem(key: string, entry: string): Promise<void> {
      if (unreadKeys.has(key)) {
        // This entry could not be read, so it must not be overwritten. Instead, the listeners in
        // `setUpCrossTabSync` try to read it again.
        for (const listener of listeners) listener(key);
        return;
      }
      const own: Fields = JSON.parse(entry);
      const before = lastSeen.get(key) ?? own;
      // Computed before waiting for the lock, because changes from other tabs may update `lastSeen`
      // during the wait.
      const changes = changesBetween(before, own);
      lastSeen.set(key, own);

      return withLock(key, async () => {
        const isOwn = (name: string, text: string | null) => text === (own[name] ?? null);
        // Retries this tab's pending changes from failed writes; other tabs write their own.
        const pending = Object.entries(pendingOf(key).read()).filter((field) => isOwn(...field));
        const all = { ...changes, ...Object.fromEntries(pending) };
        if (Object.keys(all).length === 0) return;

        const stored = await readFields(key);
        const merged = listKeys.has(key) ? mergeLists(before, all, stored) : all;
        try {
          await storage.setItem(key, JSON.stringify(change(stored, merged)));
        } catch (error) {
          // The entry keeps its earlier fields, which must not look like changes of another tab.
          const kept = Object.keys(changes).map((name) => [name, stored[name] ?? null]);
          lastSeen.set(key, change(lastSeen.get(key) ?? {}, Object.fromEntries(kept)));
          throw error;
        }
        channel?.postMessage(key);
        pendingOf(key).forget(isOwn);
        // This tab has yet to take over what other tabs added.
        if (merged !== all) for (const listener of listeners) listener(key);
      });
    },

    /**
     * Calls `apply` with the fields that other tabs changed since this tab's last read or write;
     * for an entry that was unread so far, with all fields.
     */
    takeForeignChanges(key: string, apply: (values: Values) => void): Promise<void> {
      return withLock(key, async () => {
        const fields = await readFields(key);
        if (unreadKeys.has(key)) return apply(toValues(adopt(key, fields)));

        const before = lastSeen.get(key) ?? {};
        // This tab's pending fields are newer than the entry, so they are kept. Fields that another
        // tab changed may look pending although the entry already has them, because this tab can
        // receive the message before the change of local storage.
        const pending = pendingOf(key).read();
        const isPendingHere = (name: string) =>
          name in pending && pending[name] === ownChanges.get(key)?.[name];
        const changed = Object.fromEntries(
          Object.entries(fields).filter(
            ([name, text]) => before[name] !== text && !isPendingHere(name),
          ),
        );
        lastSeen.set(key, { ...before, ...changed });
        return apply(toValues(changed));
      });
    },

    /** Calls the listener with the key of each entry that another tab may have changed. */
    onForeignChange(listener: (key: string) => void) {
      listeners.push(listener);
      channel?.addEventListener('message', ({ data }) => listener(data));
      // A page in the back/forward cache receives no messages.
      window.addEventListener('pageshow', ({ persisted }) => {
        if (persisted) for (const key of lastSeen.keys()) listener(key);
      });
    },
  };
}

const toValues = (fields: Fields): Values =>
  Object.fromEntries(Object.entries(fields).map(([name, text]) => [name, JSON.parse(text)]));

const toFields = (values: Values): Fields =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, JSON.stringify(value)]));

/** Throws unless the entry and every field in it are valid JSON. */
function parseAll(entry: string): Fields {
  const fields: Fields = JSON.parse(entry);
  toValues(fields);
  return fields;
}

function changesBetween(before: Fields, after: Fields): Changes<string> {
  const names = Object.keys({ ...before, ...after });
  return Object.fromEntries(
    names.filter((name) => before[name] !== after[name]).map((name) => [name, after[name] ?? null]),
  );
}

/**
 * Applies to the stored lists what this tab has added and removed since `before`. A list that is
 * written again after a failure equals `before`, so all its items count as added.
 */
function mergeLists(before: Fields, own: Changes<string>, stored: Fields): Changes<string> {
  const parse = (text: string | null = null) => JSON.parse(text ?? '[]');
  return Object.fromEntries(
    Object.entries(own).map(([name, text]) => {
      const ours = parse(text);
      // An emptied list was reset, for example by a sign-out.
      if (!Array.isArray(ours) || ours.length === 0) return [name, text];
      const known: unknown[] = before[name] === text ? [] : parse(before[name]);
      const theirs: unknown[] = parse(stored[name]);
      const kept = theirs.filter((item) => ours.includes(item) || !known.includes(item));
      const added = ours.filter((item) => !known.includes(item) && !theirs.includes(item));
      return [name, JSON.stringify([...kept, ...added])];
    }),
  );
}

function change(fields: Fields, changes: Changes<string>): Fields {
  const all = Object.entries({ ...fields, ...changes });
  return Object.fromEntries(all.filter((field): field is [string, string] => field[1] !== null));
}

export type SharedStorage = ReturnType<typeof createSharedStorage>;

export const sharedStorage = createSharedStorage(persistStorage);
