import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';

const Invisible = styled('div')({
  position: 'fixed',
  top: 0,
  zIndex: -1000,
  opacity: 0,
  pointerEvents: 'none',
});

/** Lays out what a picture is made from, but nobody sees, hears or reaches it. */
export const Backstage = ({ children }: { children: ReactNode }) => (
  <Invisible aria-hidden inert>
    {children}
  </Invisible>
);
