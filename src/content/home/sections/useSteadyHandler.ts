import { useCallback, useLayoutEffect, useRef } from 'react';

/**
 * Returns a function that never changes but always calls the latest `handler`. Passing it to a
 * memoised child does not make the child render again.
 */
export function useSteadyHandler<Given extends unknown[]>(
  handler: (...given: Given) => void,
): (...given: Given) => void {
  const newest = useRef(handler);
  useLayoutEffect(() => {
    newest.current = handler;
  });
  return useCallback((...given) => newest.current(...given), []);
}
