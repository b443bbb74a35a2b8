import { styled } from '@mui/material/styles';
import { createPath } from 'history';
import { type KeyboardEvent, useEffect, useRef } from 'react';
import { useRouter } from '@/core/routing';

const Top = styled('div')({ position: 'absolute', outline: 'none' });

const scrollKeys = ['ArrowDown', 'ArrowUp', 'PageDown', 'PageUp', 'End', 'Home', ' '];

/**
 * Browsers scroll the container of the focused element. `Top` is outside the screen's scroll
 * container, so a scroll key pressed on `Top` first moves the focus to that container.
 */
function handOverScrollKey({ key }: KeyboardEvent): void {
  const content = document.querySelector<HTMLElement>('[data-screen-content]');
  if (!content || !scrollKeys.includes(key)) return;
  content.tabIndex = -1;
  content.focus();
}

/**
 * Focuses the top of the page after each navigation, so that Tab starts there. The focus stays
 * where it is on the search screens, and on pages opened from them (`?from=/search`).
 */
export function FocusKeeper() {
  const top = useRef<HTMLDivElement>(null);
  const address = createPath(useRouter().location);

  useEffect(() => {
    if (!address.includes('/search')) top.current?.focus();
  }, [address]);

  return <Top ref={top} tabIndex={-1} aria-hidden onKeyDown={handOverScrollKey} />;
}
