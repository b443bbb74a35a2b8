import { useEffect, useRef } from 'react';

/**
 * Returns a function that calls `callback` after the delay, but only with the value of its latest
 * call. Unmounting cancels the callback.
 */
export function useDebouncedCallback<Value>(callback: (value: Value) => void, delayInMs: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (value: Value) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => callback(value), delayInMs);
  };
}
