import { useRef } from 'react';

const wait = 200;

/** Ignores a click less than 200 ms after the previous one, even if that was ignored itself. */
export function useClickLimiter<Click>(onClick: ((event: Click) => void) | undefined) {
  // A ref keeps the time across renders, in which `onClick` often changes.
  const lastClick = useRef(Number.NEGATIVE_INFINITY);

  return (event: Click) => {
    const now = performance.now();
    const isFirst = now - lastClick.current >= wait;
    lastClick.current = now;
    if (isFirst) onClick?.(event);
  };
}
