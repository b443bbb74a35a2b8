import type { Theme } from '@mui/material/styles';

/** High-contrast modes of the system remove shadows and make the transparent outline visible. */
export const focusRing = ({ palette }: Theme) => ({
  outline: '2px solid transparent',
  boxShadow: palette.action.focusRing,
});
