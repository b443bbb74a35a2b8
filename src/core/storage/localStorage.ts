import { useState } from 'react';
import { appLogger } from '@/vocabulary';

/** Reads a JSON value. Returns the default if it is missing, null or unreadable. */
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

/** Like `useState`, but keeps the value in local storage. The default value is not stored. */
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
