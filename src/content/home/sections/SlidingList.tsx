import { styled } from '@mui/material/styles';
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import type { FeedStatus } from '../../feedCards';

export const slideInMs = 300;

export const SlidingList = styled('ul')({ margin: 0, padding: 0, listStyle: 'none' });

const Place = styled('li')({
  // Keeps visually hidden texts inside their list item. They are positioned absolutely and would
  // otherwise make the page too long.
  position: 'relative',
  transition: `transform ${slideInMs}ms ease-in, opacity ${slideInMs}ms ease-in`,
  '&.leaves-active': { transform: 'translateX(-100%)', opacity: 0 },
  '&.leaves-archive': { transform: 'translateX(100%)', opacity: 0 },
  '@media (prefers-reduced-motion: reduce)': { transition: 'none', '&&': { transform: 'none' } },
});

export type SlidingItemProps = {
  /** The tab that shows the item. When the item leaves, it slides towards the other tab. */
  status: FeedStatus;
  isLeaving: boolean;
  shouldFocus: boolean;
  /** Called after the item has received the focus. */
  resetFocus: () => void;
};

export function SlidingItem(props: SlidingItemProps & { children: ReactNode }) {
  const { status, isLeaving, shouldFocus, resetFocus, children } = props;
  const place = useRef<HTMLLIElement>(null);
  const takeFocus = useEffectEvent(() => {
    // The card of an item without a link has only a button.
    place.current?.querySelector<HTMLElement>('a, button')?.focus();
    resetFocus();
  });
  useEffect(() => {
    if (shouldFocus) takeFocus();
  }, [shouldFocus]);

  return (
    <Place ref={place} className={isLeaving ? `leaves-${status}` : undefined}>
      {children}
    </Place>
  );
}
