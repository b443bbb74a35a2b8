import type { Theme } from '@mui/material/styles';
import { kitTextClass } from '../text/kitTextClass';

/** The kit's texts as they stand in a bar of the primary colour. */
export const barTexts = ({ theme }: { theme: Theme }) => ({
  [`& .${kitTextClass}`]: { margin: 0, color: theme.palette.primary.contrastText },
});
