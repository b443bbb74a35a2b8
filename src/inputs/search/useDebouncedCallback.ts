import { useEffect, useRef } from 'react';

/** Calls back with the last of the values that follow each other within the delay, unless unmounted. */
export function useDebouncedCallback<Value>(callback: (value: Value) => void, delayInMs: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (value: Value) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => callback(value), delayInMs);
  };
}
