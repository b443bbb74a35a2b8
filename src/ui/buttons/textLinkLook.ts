/*
 * Gives a link the theme's default text colour and no underline.
 */
import type { Theme } from '@mui/material/styles';

export const textLinkLook = ({ theme }: { theme: Theme }) => ({
  color: theme['default-text-colour'],
  textDecoration: 'none',
});
