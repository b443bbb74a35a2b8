import type { Theme } from '@mui/material/styles';
import { kitTextClass } from '../text/kitTextClass';

/** Styles for headings and other texts inside a bar whose background is the primary colour. */
export const barTexts = ({ theme }: { theme: Theme }) => ({
  [`& .${kitTextClass}`]: { margin: 0, color: theme.palette.primary.contrastText },
});
