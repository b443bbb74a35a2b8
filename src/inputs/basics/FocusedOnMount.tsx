import type { ReactNode } from 'react';

const focus = (element: HTMLElement | null) => element?.focus();

/**
 * Focuses its children when they replace the focused control, so that the keyboard focus is not
 * lost.
 */
export const FocusedOnMount = ({ children }: { children: ReactNode }) => (
  <div ref={focus} tabIndex={-1} style={{ outline: 'none' }}>
    {children}
  </div>
);
