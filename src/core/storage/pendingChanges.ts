import { appLogger } from '@/vocabulary';
import { runtimeConfig } from '../settings';

/** Values by name, null for what went away. */
export type Changes<Value> = Record<string, Value | null>;

const clearers = new Map<string, () => void>();
let isStopped = false;

/** Drops all pending changes and keeps no more, so that they cannot overwrite a reset or import. */
export function stopPendingChanges(): void {
  for (const clear of clearers.values()) clear();
  isStopped = true;
}

/**
 * Changes that a larger, slower storage does not hold yet. They are kept at once: a page that is
 * being left has no time for more, browsers drop its other writes. All tabs share them.
 */
export function createPendingChanges<Value>(key: string) {
  // An installation that keeps nothing on the device keeps these in the tab as well.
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
      if (Object.keys(changes).length > 0) storage().setItem(key, JSON.stringify(changes));
      else storage().removeItem(key);
    } catch (error) {
      appLogger.warn(error, `The pending changes "${key}" could not be kept`);
      // What is left there is older than what the app holds, and must not win over it.
      if (Object.keys(changes).length > 0) write({});
    }
  }

  const clear = () => write({});
  clearers.set(key, clear);

  return {
    read,
    add: (changes: Changes<Value>) => write({ ...read(), ...changes }),
    /** To be called after a write of the larger storage. */
    forget(isStored: (name: string, change: Value | null) => boolean): void {
      const pending = Object.entries(read());
      const left = pending.filter(([name, change]) => !isStored(name, change));
      if (left.length < pending.length) write(Object.fromEntries(left));
    },
    clear,
  };
}
