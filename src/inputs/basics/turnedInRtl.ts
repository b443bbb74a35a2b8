import type { Theme } from '@mui/material/styles';

/** Mirrors an icon with a question mark, which right-to-left scripts write the other way round. */
export const turnedInRtl = ({ theme }: { theme: Theme }) =>
  theme.direction === 'rtl' && { '& svg': { transform: 'scaleX(-1)' } };
