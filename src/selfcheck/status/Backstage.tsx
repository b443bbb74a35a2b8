import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';

const Invisible = styled('div')({
  position: 'fixed',
  top: 0,
  zIndex: -1000,
  opacity: 0,
  pointerEvents: 'none',
});

/** Renders the source of a picture out of sight, hidden from screen readers and the keyboard. */
export const Backstage = ({ children }: { children: ReactNode }) => (
  <Invisible aria-hidden inert>
    {children}
  </Invisible>
);
