import type { ThemeOptions } from '@mui/material/styles';

/** Merged over an edition's theme for people whom the laboratory partner tests. */
export const carnWellTheme = {
  palette: {
    primary: { main: '#13499F' },
    secondary: { main: '#61c4ef', 400: '#E6F5FF' },
    error: { main: '#e51937' },
    grey: { 800: '#404041' },
    text: { primary: '#404041' },
    blue: { dark: '#092F79' },
  },
} satisfies ThemeOptions;
