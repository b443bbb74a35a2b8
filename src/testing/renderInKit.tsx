import type { ThemeOptions } from '@mui/material/styles';
import { render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { MemoryRouter } from 'react-router';
import { createKitTheme } from '@/ui/theme/createKitTheme';
import { editionTheme } from '@/ui/theme/editionTheme';
import { KitThemeProvider } from '@/ui/theme/KitThemeProvider';

type Options = { locale?: string; theme?: ThemeOptions };

/** Renders an element with the messages, theme, text direction and router that all screens have. */
export function renderInKit(element: ReactNode, { locale = 'en', theme }: Options = {}) {
  const kitTheme = createKitTheme(theme ?? editionTheme);
  return render(element, {
    wrapper: ({ children }) => (
      // No translations are loaded: the locale sets only the text direction and the formats.
      <IntlProvider locale={locale} onError={() => {}}>
        <KitThemeProvider theme={kitTheme}>
          <MemoryRouter>{children}</MemoryRouter>
        </KitThemeProvider>
      </IntlProvider>
    ),
  });
}
