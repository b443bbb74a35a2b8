import type { KeyboardEvent } from 'react';

/** Key handler that blurs the field on Enter. This also closes the on-screen keyboard. */
export function leaveOnEnter({ key, currentTarget }: KeyboardEvent<HTMLElement>): void {
  if (key === 'Enter') currentTarget.blur();
}
