import type { Theme } from '@mui/material/styles';

/** Right-to-left scripts write the question mark the other way round. */
export const turnedInRtl = ({ theme }: { theme: Theme }) =>
  theme.direction === 'rtl' && { '& svg': { transform: 'scaleX(-1)' } };
