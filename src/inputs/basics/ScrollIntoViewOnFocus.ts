import type { ReactNode, SyntheticEvent } from 'react';
import { isHandheld } from './isHandheld';

// Gives the on-screen keyboard time to close before the page is scrolled.
const delayInMs = 100;
const spaceAbove = 150;

type Props = {
  onlyMobile?: boolean;
  /** Receives an event handler that scrolls the event's element near the top of the window. */
  children: (scrollIntoView: (event: SyntheticEvent) => void) => ReactNode;
};

export function ScrollIntoViewOnFocus({ onlyMobile, children }: Props) {
  return children(({ currentTarget }) => {
    if (onlyMobile && !isHandheld()) return;
    setTimeout(() => {
      currentTarget.scrollIntoView(true);
      window.scrollBy(0, -spaceAbove);
    }, delayInMs);
  });
}
