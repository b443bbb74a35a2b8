import type { Theme } from '@mui/material/styles';
import { kitTextClass } from '../text/kitTextClass';

/** Styles of the kit's texts inside a bar in the primary colour. */
export const barTexts = ({ theme }: { theme: Theme }) => ({
  [`& .${kitTextClass}`]: { margin: 0, color: theme.palette.primary.contrastText },
});
