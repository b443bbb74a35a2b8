import type { KeyboardEvent } from 'react';

/** Props that make a table row or an SVG region respond to clicks and keys like a button. */
export const pressProps = (onPress: () => void) => ({
  tabIndex: 0,
  onClick: onPress,
  onKeyDown(event: KeyboardEvent) {
    if (event.key !== 'Enter' && event.key !== ' ') return;
    event.preventDefault();
    onPress();
  },
});
