import { type RefObject, useEffect, useRef, useState } from 'react';

/** Focuses the ref's element when `focus` was set at creation, as on the first row of a new page. */
export function useInitialFocus<Target extends HTMLElement>(
  focus?: boolean,
): RefObject<Target | null> {
  const target = useRef<Target>(null);
  const [startsFocused] = useState(focus);
  useEffect(() => {
    if (startsFocused) target.current?.focus();
  }, [startsFocused]);
  return target;
}
