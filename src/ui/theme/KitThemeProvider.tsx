import { CacheProvider } from '@emotion/react';
import CssBaseline from '@mui/material/CssBaseline';
import type { Theme } from '@mui/material/styles';
import ThemeProvider from '@mui/system/ThemeProvider';
import { type ReactNode, useLayoutEffect, useMemo } from 'react';
import './fonts.css';
import { useDirection } from './useDirection';
import { useStyleCache } from './useStyleCache';

/** Takes a theme of `createKitTheme`, and turns the page with the language around it. */
export function KitThemeProvider({ theme, children }: { theme: Theme; children: ReactNode }) {
  const direction = useDirection();
  const directedTheme = useMemo(() => ({ ...theme, direction }), [theme, direction]);

  // Dialogs and menus are drawn outside the app's own element, so the page itself must turn.
  useLayoutEffect(() => {
    document.documentElement.dir = direction;
  }, [direction]);

  return (
    <CacheProvider value={useStyleCache(direction)}>
      <ThemeProvider theme={directedTheme}>
        <CssBaseline />
        {children}
      </ThemeProvider>
    </CacheProvider>
  );
}
