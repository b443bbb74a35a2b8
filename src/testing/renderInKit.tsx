import type { ThemeOptions } from '@mui/material/styles';
import { render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { MemoryRouter } from 'react-router';
import { createKitTheme } from '@/ui/theme/createKitTheme';
import { editionTheme } from '@/ui/theme/editionTheme';
import { KitThemeProvider } from '@/ui/theme/KitThemeProvider';

type Options = { locale?: string; theme?: ThemeOptions };

/** Draws an element as a screen does: with texts, theme, reading direction and a router. */
export function renderInKit(element: ReactNode, { locale = 'en', theme }: Options = {}) {
  const kitTheme = createKitTheme(theme ?? editionTheme);
  return render(element, {
    wrapper: ({ children }) => (
      // Without catalogues: a locale changes the direction and the formats, not the words.
      <IntlProvider locale={locale} onError={() => {}}>
        <KitThemeProvider theme={kitTheme}>
          <MemoryRouter>{children}</MemoryRouter>
        </KitThemeProvider>
      </IntlProvider>
    ),
  });
}
