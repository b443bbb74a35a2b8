import type { ThemeOptions } from '@mui/material/styles';
import { onHover } from './onHover';

/** How MUI's own pieces look between ours. */
export const kitComponents: ThemeOptions['components'] = {
  MuiCssBaseline: {
    styleOverrides: (theme) => ({
      body: {
        // White, since the secondary text colour needs it to be read with ease.
        backgroundColor: theme.palette.background.paper,
        fontFamily: `${theme.typography.fontFamily}!important`,
        overflowWrap: 'break-word',
      },
      a: {
        color: theme['link-text-colour'],
        [onHover]: { '&:hover': { color: theme['link-text-hover-colour'] } },
      },
    }),
  },
  MuiButtonBase: { defaultProps: { disableRipple: true } },
  MuiButton: {
    styleOverrides: {
      root: { minHeight: '2.75rem', padding: '0.6rem 1rem', fontSize: '1rem', lineHeight: 1.375 },
    },
  },
  // With its icon of 24 px a target of 48 px.
  MuiIconButton: { styleOverrides: { sizeMedium: { padding: 12 } } },
};
