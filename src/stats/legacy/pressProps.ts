import type { KeyboardEvent } from 'react';

/** Lets a row or a region, which cannot be a button, answer like one. */
export const pressProps = (onPress: () => void) => ({
  tabIndex: 0,
  onClick: onPress,
  onKeyDown(event: KeyboardEvent) {
    if (event.key !== 'Enter' && event.key !== ' ') return;
    event.preventDefault();
    onPress();
  },
});
