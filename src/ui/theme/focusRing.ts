import type { Theme } from '@mui/material/styles';

/** The transparent outline shows where the system replaces all colours, and shadows with them. */
export const focusRing = ({ palette }: Theme) => ({
  outline: '2px solid transparent',
  boxShadow: palette.action.focusRing,
});
