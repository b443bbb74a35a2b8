import type { KeyboardEvent } from 'react';

/** Enter ends the entry. With the focus goes the keyboard of a phone. */
export function leaveOnEnter({ key, currentTarget }: KeyboardEvent<HTMLElement>): void {
  if (key === 'Enter') currentTarget.blur();
}
