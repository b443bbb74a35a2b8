import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';

const Hidden = styled('span')({
  position: 'absolute',
  width: 1,
  height: 1,
  overflow: 'hidden',
  clipPath: 'inset(50%)',
  whiteSpace: 'nowrap',
});

/**
 * Unseen, but read out whenever it changes. It stays on the page: a text that comes together with
 * its region stays silent.
 */
export const LiveText = ({ children }: { children?: ReactNode }) => (
  <Hidden aria-live="polite">{children}</Hidden>
);
