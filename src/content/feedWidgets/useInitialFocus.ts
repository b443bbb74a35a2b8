import { type RefObject, useEffect, useRef, useState } from 'react';

/** Returns a ref whose element gets the focus on mount if `focus` is true in the first render. */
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
