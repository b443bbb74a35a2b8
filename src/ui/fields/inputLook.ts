/*
 * Builds the look that TextField and EmailSuggestionField share, as a function of the theme that
 * `styled` calls.
 */
import type { Theme } from '@mui/material/styles';

/**
 * With border-box the padding and border count towards the full width, so the input does not
 * overflow its parent.
 */
export const inputLook = ({ theme }: { theme: Theme }) => ({
  boxSizing: 'border-box' as const,
  width: '100%',
  minHeight: 44,
  padding: 12,
  border: `1px solid ${theme.palette.text.secondary}`,
  borderRadius: 4,
  backgroundColor: theme.palette.background.paper,
  color: theme.palette.text.primary,
  fontFamily: theme.typography.fontFamily,
  // Phones zoom in on fields with smaller letters.
  fontSize: '1rem',
  '&:focus': { outline: `2px solid ${theme['button-boolean-focus']}` },
});
