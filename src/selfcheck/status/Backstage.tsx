import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';

const Invisible = styled('div')({
  position: 'fixed',
  top: 0,
  zIndex: -1000,
  opacity: 0,
  pointerEvents: 'none',
});

/** Renders an element invisibly, so that it can be saved as an image. */
export const Backstage = ({ children }: { children: ReactNode }) => (
  <Invisible aria-hidden inert>
    {children}
  </Invisible>
);
