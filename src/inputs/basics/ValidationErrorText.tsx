/*
 * Shows an error text in the theme's validation colour, as a block unless `inline` is set.
 */
import { styled } from '@mui/material/styles';

type Options = { inline?: boolean; center?: boolean; bold?: boolean };

const own: readonly string[] = ['inline', 'center', 'bold'] satisfies (keyof Options)[];

/**
 * The options only steer the styles; forwarded, they would end up as attributes of the `div`.
 */
export const ValidationErrorText = styled('div', {
  shouldForwardProp: (name: string) => !own.includes(name),
})<Options>(({ theme, inline, center, bold }) => ({
  display: inline ? 'inline' : 'block',
  color: theme['error-validation-text-colour'],
  textAlign: center ? 'center' : undefined,
  fontWeight: bold ? 'bold' : undefined,
}));
