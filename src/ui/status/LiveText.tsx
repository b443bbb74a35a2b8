import { styled } from '@mui/material/styles';
import visuallyHidden from '@mui/utils/visuallyHidden';
import type { ReactNode } from 'react';

const Hidden = styled('span')(visuallyHidden);

/**
 * Unseen, but read out whenever it changes. It stays on the page: a text that comes together with
 * its region stays silent.
 */
export const LiveText = ({ children }: { children?: ReactNode }) => (
  <Hidden aria-live="polite">{children}</Hidden>
);
