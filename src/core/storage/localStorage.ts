import { useState } from 'react';
import { appLogger } from '@/vocabulary';

/** Values are kept as JSON; null, and what can't be read, count as absent. */
export function readLocalStorage<Value>(key: string, defaultValue: Value): Value {
  try {
    const text = localStorage.getItem(key);
    return (text ? JSON.parse(text) : null) ?? defaultValue;
  } catch (error) {
    appLogger.error(error);
    return defaultValue;
  }
}

export function writeLocalStorage(key: string, value: unknown): void {
  try {
    localStorage.setItem(key, JSON.stringify(value) ?? '');
  } catch (error) {
    appLogger.error(error);
  }
}

/** State that outlives the page. The default is not stored. */
export function useLocalStorage<Value>(
  key: string,
  defaultValue: Value,
): [Value, (next: Value | ((current: Value) => Value)) => void] {
  const [value, setValue] = useState(() => readLocalStorage(key, defaultValue));

  const store = (next: Value | ((current: Value) => Value)) => {
    const settled = next instanceof Function ? next(value) : next;
    setValue(() => settled);
    writeLocalStorage(key, settled);
  };
  return [value, store];
}
