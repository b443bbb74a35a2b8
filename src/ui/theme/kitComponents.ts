import type { ThemeOptions } from '@mui/material/styles';

/** How MUI's own pieces look between ours. */
export const kitComponents: ThemeOptions['components'] = {
  MuiButtonBase: { defaultProps: { disableRipple: true } },
  MuiButton: {
    styleOverrides: {
      root: { minHeight: '2.75rem', padding: '0.6rem 1rem', fontSize: '1rem', lineHeight: 1.375 },
    },
  },
};
