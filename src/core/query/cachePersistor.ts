import type { NormalizedCacheObject } from '@apollo/client';
import { delay } from '@/fhir';
import { appLogger, newId } from '@/vocabulary';
import {
  type Changes,
  createPendingChanges,
  holdsLongText,
  type PersistStorage,
  setAside,
} from '../storage';
import type { QueryCache } from './queryCache';

/** Records of the cache by their ids. */
export type ChangedRecords = Changes<NormalizedCacheObject[string]>;

const wholeKey = 'query-cache';
const writeDelayInMs = 1000;
const pausesBetweenReadsInMs = [100, 500];

/** Endpoint resources hold a password and a PIN in plain text, so they are never persisted. */
const holdsCredentials = (id: string) => id.startsWith('CachedResource:Endpoint/');

/**
 * Persists the whole cache as one JSON string. The app's own writes are also saved synchronously
 * as pending changes, until the next full write includes them.
 */
export function createCachePersistor(
  cache: QueryCache,
  storage: PersistStorage,
  clearMemory: () => Promise<void>,
) {
  const toText = createCacheWriter();
  const pending = createPendingChanges<NormalizedCacheObject[string]>(`${wholeKey}.changes`);
  let restoring: Promise<void> | undefined;
  let hasUnreadCache = false;
  let isStopped = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let writing: Promise<void> = Promise.resolve();
  let nextWrite: Promise<void> | undefined;

  const logFailure = (error: unknown) =>
    appLogger.error(error, 'Persisting the query cache failed');

  /** Retries, because IndexedDB sometimes fails right after start-up. */
  async function readPatiently(): Promise<unknown> {
    for (const pauseInMs of pausesBetweenReadsInMs) {
      try {
        return await storage.getItem(wholeKey);
      } catch {
        await delay(pauseInMs);
      }
    }
    return storage.getItem(wholeKey);
  }

  async function readRecords(): Promise<ChangedRecords> {
    const text = await readPatiently();
    try {
      return JSON.parse(String(text ?? '{}')) ?? {};
    } catch (error) {
      appLogger.error(error, 'The stored query cache is damaged and was set aside');
      await setAside(storage, wholeKey, text);
      return {};
    }
  }

  /**
   * Merges the stored records and the pending changes into the cache. Pending changes override
   * stored records, and the records in memory override both. With `isMemoryOlder`, both override
   * the records in memory.
   */
  async function load({ isMemoryOlder = false } = {}) {
    let stored: ChangedRecords = {};
    hasUnreadCache = true;
    try {
      const records = await readRecords();
      // A purge during the read resets `hasUnreadCache`. The purged records must not come back.
      if (hasUnreadCache) stored = records;
      hasUnreadCache = false;
    } finally {
      const layers = [stored, pending.read()];
      cache.restore(
        isMemoryOlder ? layOver(cache.extract(), ...layers) : layOver(...layers, cache.extract()),
      );
    }
  }

  function restore(): Promise<void> {
    restoring ??= load();
    return restoring;
  }

  async function write() {
    clearTimeout(timer);
    timer = undefined;
    await restore().catch(() => undefined);
    // Reads the stored cache before overwriting it. If this fails, the changes stay pending.
    if (hasUnreadCache) await load();

    const written = pending.read();
    await storage.setItem(wholeKey, toText(cache.extract()));
    pending.forget((id, record) => JSON.stringify(record) === JSON.stringify(written[id]));
  }

  /** Writes the whole cache. All calls made during a write share one further write. */
  function persist(): Promise<void> {
    if (isStopped) return Promise.resolve();
    nextWrite ??= writing
      .catch(() => undefined)
      .then(() => {
        nextWrite = undefined;
        writing = write();
        return writing;
      });
    return nextWrite;
  }

  cache.onChange = () => {
    timer ??= setTimeout(() => persist().catch(logFailure), writeDelayInMs);
  };
  document.addEventListener('visibilitychange', () => {
    if (timer && document.visibilityState === 'hidden') persist().catch(logFailure);
  });

  window.addEventListener('pageshow', ({ persisted }) => {
    if (!persisted) return;
    // While the page was in the back/forward cache, later pages may have written the cache.
    restoring = load({ isMemoryOlder: true });
    restoring.catch(logFailure);
  });

  /** Clears the cache in memory, and keeps a read that is still running from restoring records. */
  function forget(): Promise<void> {
    hasUnreadCache = false;
    return clearMemory();
  }

  async function purge() {
    pending.clear();
    await Promise.all([storage.discard(wholeKey), forget()]);
  }

  /** Waits for the writes that have begun, and prevents later ones. */
  async function stop() {
    isStopped = true;
    await Promise.allSettled([writing, nextWrite]);
  }

  function keepChanges(changes: ChangedRecords) {
    pending.add(
      Object.fromEntries(Object.entries(changes).filter(([id]) => !holdsCredentials(id))),
    );
  }

  return { restore, persist, keepChanges, forget, purge, stop };
}

const escapeCharacter = (character: string) =>
  `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`;

/**
 * Escapes all characters beyond ASCII. A single "’" would make the JavaScript engine store the
 * whole string with two bytes per character, which doubles the time to read it at start-up. The
 * string that `replace` returns still has two bytes per character; `TextDecoder` returns one with a
 * single byte per character.
 */
function toAscii(json: string): string {
  const escaped = json.replace(/[\u0080-\uffff]/g, escapeCharacter);
  return escaped === json ? json : new TextDecoder().decode(new TextEncoder().encode(escaped));
}

const longText = 100_000;

const toAsciiJson = (record: object): string =>
  holdsLongText(record, longText) ? joinAscii(record) : toAscii(JSON.stringify(record));

/**
 * Converts each long text, such as a photo, apart from the others: a text that is already ASCII
 * needs no conversion, which would take a phone a second.
 */
function joinAscii(record: object): string {
  const longTexts: string[] = [];
  const mark = `long text ${newId()}`;
  const rest = JSON.stringify(record, (_key, value) => {
    if (typeof value !== 'string' || value.length < longText) return value;
    longTexts.push(toAscii(JSON.stringify(value)));
    return mark;
  });
  const [start = '', ...parts] = toAscii(rest).split(`"${mark}"`);
  return start + parts.map((part, place) => longTexts[place] + part).join('');
}

/** A serialiser that memoises each record's JSON, since most records do not change. */
function createCacheWriter() {
  const texts = new WeakMap<object, string>();
  // `__META` serves Apollo's garbage collector, which never runs on this cache.
  return ({ __META, ...records }: NormalizedCacheObject): string => {
    const entries = Object.entries(records).flatMap(([id, record]) => {
      if (!record || holdsCredentials(id)) return [];
      const text = texts.get(record) ?? toAsciiJson(record);
      texts.set(record, text);
      return [`${JSON.stringify(id)}:${text}`];
    });
    return `{${entries.join()}}`;
  };
}

/**
 * Merges cache snapshots. A record in a later argument replaces the record with the same id in an
 * earlier one; `ROOT_QUERY` is merged field by field.
 */
function layOver(...layers: ChangedRecords[]): NormalizedCacheObject {
  const answers = layers.map(({ ROOT_QUERY }) => ROOT_QUERY);
  return Object.assign({}, ...layers, { ROOT_QUERY: Object.assign({}, ...answers) });
}
