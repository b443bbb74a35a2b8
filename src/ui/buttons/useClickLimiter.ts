import { useRef } from 'react';

const wait = 200;

/** Lets the first click of a burst through; each further one restarts the wait. */
export function useClickLimiter<Click>(onClick: ((event: Click) => void) | undefined) {
  // Kept across renders: handlers are often new at each of them.
  const lastClick = useRef(Number.NEGATIVE_INFINITY);

  return (event: Click) => {
    const now = performance.now();
    const isFirst = now - lastClick.current >= wait;
    lastClick.current = now;
    if (isFirst) onClick?.(event);
  };
}
