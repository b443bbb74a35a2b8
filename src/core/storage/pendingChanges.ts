import { appLogger } from '@/vocabulary';
import { runtimeConfig } from '../settings';
import { holdsLongText } from './holdsLongText';

/** Changed values by name. Null means that the value was removed. */
export type Changes<Value> = Record<string, Value | null>;

/** Browsers refuse a longer entry, but only after copying it, which takes a phone half a second. */
const longestEntry = 5_000_000;

function toEntry(changes: object): string {
  const text = holdsLongText(changes, longestEntry) ? undefined : JSON.stringify(changes);
  if (text === undefined || text.length > longestEntry) {
    throw new Error('The changes are too long for one entry');
  }
  return text;
}

const clearers = new Map<string, () => void>();
let isStopped = false;

/** Drops all pending changes and keeps no more, so that they cannot overwrite a reset or import. */
export function stopPendingChanges(): void {
  for (const clear of clearers.values()) clear();
  isStopped = true;
}

/**
 * Keeps changes until a larger, asynchronous storage has saved them. They are written
 * synchronously, because browsers drop the asynchronous writes of a page that is being closed. All
 * tabs share them.
 */
export function createPendingChanges<Value>(key: string) {
  // Without `PERSIST_CACHE` nothing may stay on the device, so the changes last as long as the tab.
  const storage = () => (runtimeConfig.settings.PERSIST_CACHE ? localStorage : sessionStorage);

  function read(): Changes<Value> {
    try {
      return JSON.parse(storage().getItem(key) ?? '{}');
    } catch (error) {
      appLogger.error(error, `The pending changes "${key}" could not be read`);
      return {};
    }
  }

  function write(changes: Changes<Value>): void {
    if (isStopped) return;
    try {
      if (Object.keys(changes).length > 0) storage().setItem(key, toEntry(changes));
      else storage().removeItem(key);
    } catch (error) {
      appLogger.warn(error, `The pending changes "${key}" could not be kept`);
      // The changes stored earlier are now outdated and must not override newer values.
      if (Object.keys(changes).length > 0) write({});
    }
  }

  const clear = () => write({});
  clearers.set(key, clear);

  return {
    read,
    add: (changes: Changes<Value>) => write({ ...read(), ...changes }),
    /** Drops the changes for which `isStored` is true. Call it after saving to the main storage. */
    forget(isStored: (name: string, change: Value | null) => boolean): void {
      const pending = Object.entries(read());
      const left = pending.filter(([name, change]) => !isStored(name, change));
      if (left.length < pending.length) write(Object.fromEntries(left));
    },
    clear,
  };
}
