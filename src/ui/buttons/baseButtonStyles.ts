/*
 * Defines the look of the rectangular buttons and gathers its parts in one object. `BaseButton`
 * carries the layout and the disabled look, and the primary and secondary styles extend it with
 * their colours. The radius is shared too, so that elements attached to a button can match its
 * corners.
 */
import { styled } from '@mui/material/styles';
import { InheritColourIcon } from '../icons/InheritColourIcon';
import { focusRing } from '../theme/focusRing';
import { inForcedColours } from '../theme/forcedColours';
import { onHover } from '../theme/onHover';
import { transientProps } from '../theme/transientProps';
import { transition } from '../theme/transition';

const buttonRadius = '4px';

/**
 * A label of one line needs 1.375rem plus 1.2rem of padding, 2.575rem in all, so `minHeight` sets
 * the height to 2.75rem. Two lines need 3.95rem and make the button grow. `$centered` implies the
 * full width. The doubled `&&` keeps the disabled colours above the hover and active colours of
 * the styles that extend this one.
 */
const BaseButton = styled(
  'button',
  transientProps,
)<{ $centered?: boolean; $fullWidth?: boolean }>(({ theme, $centered, $fullWidth }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: '0.5rem',
  justifyContent: $centered ? 'center' : 'start',
  boxSizing: 'border-box',
  width: $centered || $fullWidth ? '100%' : 'fit-content',
  minHeight: '2.75rem',
  padding: '0.6rem 1rem',
  border: 0,
  borderRadius: buttonRadius,
  textAlign: 'start',
  textDecoration: 'none',
  cursor: 'pointer',
  transition: `all ${transition.duration}ms ${transition.easing}`,
  '@media (prefers-reduced-motion: reduce)': { transition: 'none' },
  '&:focus-visible': focusRing(theme),
  '&&:disabled': {
    border: `1px solid ${theme.palette.grey[500]}`,
    backgroundColor: theme.palette.grey[400],
    color: theme.palette.grey[700],
    cursor: 'not-allowed',
  },
}));

/**
 * Forced colours replace the background, so without the border the edge of the button would not
 * show.
 */
const PrimaryButtonStyle = styled(BaseButton)(({ theme: { palette } }) => ({
  backgroundColor: palette.primary.main,
  color: palette.primary.contrastText,
  [onHover]: { '&:hover': { backgroundColor: palette.primary.dark } },
  '&:active': { backgroundColor: palette.primary.light },
  [inForcedColours]: { border: '2px solid' },
}));

/**
 * Hover, focus and press share one inverted look. Focus and press stand outside `onHover`, so they
 * don't depend on its condition.
 */
const SecondaryButtonStyle = styled(BaseButton)(({ theme: { palette } }) => {
  const inverted = { backgroundColor: palette.secondary.dark, color: palette.secondary.main };
  return {
    border: `1px solid ${palette.secondary.dark}`,
    backgroundColor: palette.secondary.main,
    color: palette.secondary.contrastText,
    [onHover]: { '&:hover': inverted },
    '&:focus-visible': inverted,
    '&:active': inverted,
  };
});

const ButtonIcon = styled(InheritColourIcon)({ fontSize: '0.875rem' });

const ButtonText = styled('span')(({ theme }) => ({
  fontFamily: theme.typography.fontFamily,
  fontSize: '1rem',
  fontWeight: 400,
  lineHeight: '1.375rem',
}));

export const baseButtonStyles = {
  buttonRadius,
  BaseButton,
  PrimaryButtonStyle,
  SecondaryButtonStyle,
  ButtonIcon,
  ButtonText,
};
