/*
 * Gives the pickers inside it Luxon dates and the language of the `react-intl` locale.
 */
import { AdapterLuxon } from '@mui/x-date-pickers/AdapterLuxon';
import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider';
import { frFR } from '@mui/x-date-pickers/locales';
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';

/**
 * MUI ships its translations as theme defaults, so the plain texts have to be dug out. They serve
 * every locale that starts with "fr", such as "fr-CA"; others keep MUI's default texts.
 */
const french = frFR.components.MuiLocalizationProvider.defaultProps.localeText;

/** Translates MUI's calendar and pickers into the app's language. */
export function PickerLanguage({ children }: { children: ReactNode }) {
  const { locale } = useIntl();
  return (
    <LocalizationProvider
      dateAdapter={AdapterLuxon}
      adapterLocale={locale}
      localeText={locale.startsWith('fr') ? french : undefined}
    >
      {children}
    </LocalizationProvider>
  );
}
