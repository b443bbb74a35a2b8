import type { ReactNode } from 'react';

const focus = (element: HTMLElement | null) => element?.focus();

/** For content that replaces the control that had the focus, which would otherwise be lost. */
export const FocusedOnMount = ({ children }: { children: ReactNode }) => (
  <div ref={focus} tabIndex={-1} style={{ outline: 'none' }}>
    {children}
  </div>
);
