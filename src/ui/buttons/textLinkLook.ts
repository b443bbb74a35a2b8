import type { Theme } from '@mui/material/styles';
import { focusRing } from '../theme/focusRing';

export const textLinkLook = ({ theme }: { theme: Theme }) => ({
  borderRadius: 2,
  color: theme['default-text-colour'],
  textDecoration: 'none',
  '&:focus-visible': focusRing(theme),
});
