import { ThemeProvider } from '@emotion/react';
import { styled, type Theme } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { isSystemFontEnlarged } from '@/shell/branding';

const inEditionColours = (theme: Theme): Theme => ({
  ...theme,
  'button-boolean-background-selected-colour': theme.palette.primary.main,
  'button-boolean-background-hover-colour': theme.palette.primary.main,
  'button-boolean-border-selected-colour': theme.palette.primary.main,
  'button-boolean-border-hover-colour': theme.palette.primary.main,
  'button-boolean-text-selected-colour': theme.palette.primary.contrastText,
  'button-boolean-text-hover-colour': theme.palette.primary.contrastText,
});

// Always the same element: if the text became larger, a new one would mount all questions again.
const Answers = styled('div')<{ $isTextLarge: boolean }>(
  ({ $isTextLarge }) => $isTextLarge && { '& input[type="checkbox"]': { transform: 'scale(1.5)' } },
);

/** Chosen answers have the edition's colour, and check boxes grow with the device's font. */
export const EditionAnswers = ({ children }: { children: ReactNode }) => (
  <ThemeProvider theme={(outer) => inEditionColours(outer as Theme)}>
    <Answers $isTextLarge={isSystemFontEnlarged()}>{children}</Answers>
  </ThemeProvider>
);
