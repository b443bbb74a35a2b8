import { CacheProvider } from '@emotion/react';
import CssBaseline from '@mui/material/CssBaseline';
import type { Theme } from '@mui/material/styles';
import ThemeProvider from '@mui/system/ThemeProvider';
import { type ReactNode, useLayoutEffect, useMemo } from 'react';
import './fonts.css';
import { useDirection } from './useDirection';
import { useStyleCache } from './useStyleCache';

/** Provides a theme from `createKitTheme`, and sets the text direction of the current language. */
export function KitThemeProvider({ theme, children }: { theme: Theme; children: ReactNode }) {
  const direction = useDirection();
  const directedTheme = useMemo(() => ({ ...theme, direction }), [theme, direction]);

  // Set on the document, since dialogs and menus are rendered outside the app's root element.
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
