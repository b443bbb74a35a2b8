import type { Theme } from '@mui/material/styles';
import { focusRing } from '../theme/focusRing';
import { onHover } from '../theme/onHover';
import { transition } from '../theme/transition';

/** Hover, focus and active styles of a row or card that can be clicked. */
export const pressable = (theme: Theme, backgroundColor: string) => ({
  transition: `all ${transition.duration}ms ${transition.easing}`,
  '@media (prefers-reduced-motion: reduce)': { transition: 'none' },
  [onHover]: { '&:hover': { backgroundColor, boxShadow: theme.palette.action.hoverRing } },
  '&:focus-visible': { ...focusRing(theme), backgroundColor },
  '&:active': { ...focusRing(theme), backgroundColor },
});
