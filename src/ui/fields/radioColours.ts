/*
 * Builds the style object for one choice of a radio group from its state and severity. It prepares
 * a look for each situation, then combines the one that fits the state with rules for focus and
 * hover. Colours named after the variant come first, and the general button colours fill in where
 * the theme has none.
 */
import type { Theme } from '@mui/material/styles';
import { focusRing } from '../theme/focusRing';
import { chosenInForcedColours } from '../theme/forcedColours';
import { onHover } from '../theme/onHover';

type Choice = { variant?: string; isChecked?: boolean; awaitsConfirmation?: boolean };

/** Returns the theme's colour for a severity such as "mild", and undefined for other names. */
function colourOf(theme: Theme, name: string): string | undefined {
  // The name may belong to no entry or to an object such as `palette`, so only strings pass as
  // colours.
  const entry: unknown = theme[name as keyof Theme];
  return typeof entry === 'string' ? entry : undefined;
}

export function radioColours(
  theme: Theme,
  { variant = '', isChecked, awaitsConfirmation }: Choice,
) {
  const dark = theme.palette.grey[900];
  const isPale = variant === 'mild' || variant === 'moderate';
  // The variant "mild" looks for `mildBorder` here and for `mildHover` under the pointer.
  const border = colourOf(theme, `${variant}Border`);

  const atRest = {
    borderColor: theme['button-boolean-border-colour'],
    backgroundColor: theme['button-boolean-background-colour'],
    color: theme.palette.text.secondary,
  };
  const focused = {
    ...focusRing(theme),
    backgroundColor: colourOf(theme, variant) ?? theme['button-boolean-background-hover-colour'],
    color: isPale ? dark : theme['button-boolean-text-selected-colour'],
  };
  const selected = {
    borderColor: border ?? theme['button-boolean-border-selected-colour'],
    backgroundColor: colourOf(theme, variant) ?? theme['button-boolean-background-selected-colour'],
    color: isPale ? dark : theme['button-boolean-text-selected-colour'],
    '&:focus-within': { ...focusRing(theme), borderColor: theme['button-boolean-focus'] },
    ...chosenInForcedColours,
  };
  // Spreading `selected` first keeps its border colour and focus rule, while the dashed border and
  // the colours below replace the rest.
  const toConfirm = {
    ...selected,
    borderStyle: 'dashed',
    backgroundColor: theme['button-boolean-background-requires-confirmation-colour'],
    color: dark,
  };
  // The solid border also replaces the dashed one of a choice to be confirmed while the pointer is
  // over it.
  const underPointer = {
    borderStyle: 'solid',
    borderColor: border ?? theme['button-boolean-border-hover-colour'],
    backgroundColor:
      colourOf(theme, `${variant}Hover`) ?? theme['button-boolean-background-hover-colour'],
    color: isPale ? dark : theme['button-boolean-text-hover-colour'],
    ...(isChecked && chosenInForcedColours),
  };

  // `awaitsConfirmation` has no effect on an unchecked choice. The focus rule is added only for
  // unchecked ones, since `selected` brings its own.
  return {
    ...(isChecked ? (awaitsConfirmation ? toConfirm : selected) : atRest),
    ...(!isChecked && { '&:focus-within': focused }),
    [onHover]: { '&:hover': underPointer },
  };
}
