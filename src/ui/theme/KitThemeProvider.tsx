import createCache from '@emotion/cache';
import { CacheProvider } from '@emotion/react';
import CssBaseline from '@mui/material/CssBaseline';
import { type Direction, type Theme, ThemeProvider } from '@mui/material/styles';
import { type ReactNode, useLayoutEffect, useMemo } from 'react';
import { prefixer } from 'stylis';
import rtlPlugin from 'stylis-plugin-rtl';
import './fonts.css';

const styleCaches = {
  ltr: createCache({ key: 'kit' }),
  rtl: createCache({ key: 'kit-rtl', stylisPlugins: [prefixer, rtlPlugin] }),
};

type Props = { theme: Theme; direction?: Direction; children: ReactNode };

/** Give it a theme of `createKitTheme` and the reading direction of the current language. */
export function KitThemeProvider({ theme, direction = 'ltr', children }: Props) {
  const directedTheme = useMemo(() => ({ ...theme, direction }), [theme, direction]);

  // Dialogs and menus are drawn outside the app's own element, so the page itself must turn.
  useLayoutEffect(() => {
    document.documentElement.dir = direction;
  }, [direction]);

  return (
    <CacheProvider value={styleCaches[direction]}>
      <ThemeProvider theme={directedTheme}>
        <CssBaseline />
        {children}
      </ThemeProvider>
    </CacheProvider>
  );
}
