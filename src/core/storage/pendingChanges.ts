import { appLogger } from '../../vocabulary';
import { runtimeConfig } from '../settings';

/** Values by name, null for what went away. */
export type Changes<Value> = Record<string, Value | null>;

const noChanges = { changes: {}, forget: () => {} };

/**
 * Changes that a larger, slower storage does not hold yet. They are kept at once: a page that is
 * being left has no time for more, browsers drop its other writes.
 */
export function createPendingChanges<Value>(key: string) {
  // An installation that keeps nothing on the device keeps these in the tab as well.
  const storage = () => (runtimeConfig.settings.PERSIST_CACHE ? localStorage : sessionStorage);

  /** Call `forget` once the changes are stored. When more have come meanwhile, all of them stay. */
  function read(): { changes: Changes<Value>; forget: () => void } {
    try {
      const text = storage().getItem(key);
      if (!text) return noChanges;
      const forget = () => {
        if (storage().getItem(key) === text) storage().removeItem(key);
      };
      return { changes: JSON.parse(text), forget };
    } catch (error) {
      appLogger.error(error, `The pending changes "${key}" could not be read`);
      return noChanges;
    }
  }

  function add(changes: Changes<Value>): void {
    const text = JSON.stringify({ ...read().changes, ...changes });
    try {
      storage().setItem(key, text);
    } catch (error) {
      appLogger.warn(error, `The pending changes "${key}" could not be kept`);
      // What is left there is older than what the app holds, and must not win over it.
      clear();
    }
  }

  function clear(): void {
    try {
      storage().removeItem(key);
    } catch {
      // A storage that is closed to us holds nothing.
    }
  }

  return { read, add, clear };
}
