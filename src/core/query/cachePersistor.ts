import type { NormalizedCacheObject } from '@apollo/client';
import { appLogger } from '../../vocabulary';
import type { QueryCache } from './queryCache';

export type CacheStorage = {
  getItem: (key: string) => Promise<unknown>;
  setItem: (key: string, value: string) => Promise<unknown>;
  removeItem: (key: string) => Promise<unknown>;
};

const storageKey = 'query-cache';
const asideKey = `${storageKey}.unreadable`;
const writeDelayInMs = 1000;
const pausesBetweenReadsInMs = [100, 500];

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Keeps the whole cache in the storage, as one text under one key. */
export function createCachePersistor(
  cache: QueryCache,
  storage: CacheStorage,
  clearMemory: () => Promise<void>,
) {
  const toText = createCacheWriter();
  let restoring: Promise<void> | undefined;
  let hasUnreadCache = false;
  let hasCacheAside = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let writing: Promise<void> = Promise.resolve();
  let nextWrite: Promise<void> | undefined;

  async function read(key: string): Promise<NormalizedCacheObject> {
    const text = await storage.getItem(key);
    return text ? JSON.parse(String(text)) : {};
  }

  /** Storages fail now and then right after a start. */
  async function readPatiently(key: string) {
    for (const pauseInMs of pausesBetweenReadsInMs) {
      try {
        return await read(key);
      } catch {
        await pause(pauseInMs);
      }
    }
    return read(key);
  }

  async function load() {
    const [stored, aside] = await Promise.all([
      readPatiently(storageKey),
      read(asideKey).catch(() => ({})),
    ]);
    hasCacheAside = Object.keys(aside).length > 0;
    cache.restore(layOver(layOver(aside, stored), cache.extract()));
  }

  /** Puts the stored records beneath those that have arrived since. */
  function restore(): Promise<void> {
    restoring ??= load().catch((error) => {
      hasUnreadCache = true;
      throw error;
    });
    return restoring;
  }

  /** A cache that could not be read is not lost to the next write: a later start may read it. */
  async function setUnreadCacheAside() {
    const text = await storage.getItem(storageKey).catch(() => null);
    if (text) await storage.setItem(asideKey, String(text));
    hasUnreadCache = false;
  }

  async function write() {
    clearTimeout(timer);
    timer = undefined;
    await restore().catch(() => undefined);
    if (hasUnreadCache) await setUnreadCacheAside();
    await storage.setItem(storageKey, toText(cache.extract()));
    if (hasCacheAside) await storage.removeItem(asideKey);
    hasCacheAside = false;
  }

  /** Writes the cache, once the screen has answered. Calls made until then share the write. */
  function persist(): Promise<void> {
    nextWrite ??= Promise.allSettled([writing, pause(0)]).then(() => {
      nextWrite = undefined;
      writing = write();
      return writing;
    });
    return nextWrite;
  }

  const logFailure = (error: unknown) =>
    appLogger.error(error, 'Persisting the query cache failed');

  cache.onChange = () => {
    timer ??= setTimeout(() => persist().catch(logFailure), writeDelayInMs);
  };

  const writeBeforeLeaving = () => {
    if (timer || nextWrite) write().catch(logFailure);
  };
  window.addEventListener('pagehide', writeBeforeLeaving);
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'hidden') writeBeforeLeaving();
  });

  /** Forgets everything, in memory first: what is written later must not bring it back. */
  async function purge() {
    await clearMemory();
    clearTimeout(timer);
    timer = undefined;
    await Promise.allSettled([writing, nextWrite]);
    await Promise.all([storage.removeItem(storageKey), storage.removeItem(asideKey)]);
    hasCacheAside = false;
    hasUnreadCache = false;
  }

  return { restore, persist, purge };
}

/** Writes each record's text once for each of its versions: most of a cache does not change. */
function createCacheWriter() {
  const texts = new WeakMap<object, string>();
  // Its mark for a garbage collector is left out: this cache is never collected.
  return ({ __META, ...records }: NormalizedCacheObject): string => {
    const entries = Object.entries(records).flatMap(([id, record]) => {
      if (!record) return [];
      const text = texts.get(record) ?? JSON.stringify(record);
      texts.set(record, text);
      return [`${JSON.stringify(id)}:${text}`];
    });
    return `{${entries.join()}}`;
  };
}

function layOver(
  older: NormalizedCacheObject,
  newer: NormalizedCacheObject,
): NormalizedCacheObject {
  return { ...older, ...newer, ROOT_QUERY: { ...older.ROOT_QUERY, ...newer.ROOT_QUERY } };
}
