/*
 * Renders a native button that flows with the text like a link, yet keeps the role and keyboard
 * handling of a button.
 */
import { styled } from '@mui/material/styles';
import type { ComponentPropsWithRef } from 'react';
import { focusRing } from '../theme/focusRing';
import { inForcedColours } from '../theme/forcedColours';
import { onHover } from '../theme/onHover';

/**
 * Browsers give buttons a font of their own, hence the inherited values. The doubled `&&` lets the
 * disabled look win over the hover look.
 */
const Root = styled('button')(({ theme }) => ({
  display: 'inline',
  padding: 0,
  border: 0,
  borderRadius: 2,
  backgroundColor: 'transparent',
  color: theme['link-text-colour'],
  fontFamily: 'inherit',
  fontSize: '1em',
  lineHeight: 'inherit',
  textAlign: 'inherit',
  cursor: 'pointer',
  '&:focus-visible': focusRing(theme),
  // These modes give it the colour of ordinary text.
  [inForcedColours]: { textDecoration: 'underline' },
  [onHover]: {
    '&:hover': { color: theme['link-text-hover-colour'], textDecoration: 'underline' },
  },
  '&&:disabled': {
    color: theme.palette.text.disabled,
    textDecoration: 'none',
    cursor: 'not-allowed',
  },
}));

/**
 * Props of the caller are spread last, so a `type` given there replaces the default "button",
 * which keeps a click from submitting a surrounding form.
 */
export type LinkButtonProps = ComponentPropsWithRef<'button'> & { ariaExpanded?: boolean };

/** A button that looks like a link. */
export const LinkButton = ({ ariaExpanded, ...button }: LinkButtonProps) => (
  <Root type="button" aria-expanded={ariaExpanded} {...button} />
);
