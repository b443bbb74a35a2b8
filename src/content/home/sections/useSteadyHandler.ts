import { useCallback, useLayoutEffect, useRef } from 'react';

/**
 * The same function at each rendering, which calls the newest one: a memoised child that takes it
 * is drawn again for its own sake only.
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
