import { styled } from '@mui/material/styles';
import visuallyHidden from '@mui/utils/visuallyHidden';
import type { ReactNode } from 'react';

const Hidden = styled('span')(visuallyHidden);

/**
 * Visually hidden text that screen readers announce when it changes. Keep it mounted, since a text
 * is not announced when its live region is added at the same time.
 */
export const LiveText = ({ children }: { children?: ReactNode }) => (
  <Hidden aria-live="polite">{children}</Hidden>
);
