import { styled } from '@mui/material/styles';
import { createPath } from 'history';
import { type KeyboardEvent, useEffect, useRef } from 'react';
import { useRouter } from '@/core/routing';

const Top = styled('div')({ position: 'absolute', outline: 'none' });

const scrollKeys = ['ArrowDown', 'ArrowUp', 'PageDown', 'PageUp', 'End', 'Home', ' '];

/** Scroll keys act on the focused element's scroll container, and `Top` is outside the screen's. */
function handOverScrollKey({ key }: KeyboardEvent): void {
  const content = document.querySelector<HTMLElement>('[data-screen-content]');
  if (!content || !scrollKeys.includes(key)) return;
  content.tabIndex = -1;
  content.focus();
}

/** After each move the next step of the keyboard starts at the top, but while searching it stays. */
export function FocusKeeper() {
  const top = useRef<HTMLDivElement>(null);
  const address = createPath(useRouter().location);

  useEffect(() => {
    if (!address.includes('/searc')) top.current?.focus();
  }, [address]);

  return <Top ref={top} tabIndex={-1} aria-hidden onKeyDown={handOverScrollKey} />;
}
