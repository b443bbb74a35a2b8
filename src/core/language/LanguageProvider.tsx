import { type ReactNode, useLayoutEffect } from 'react';
import { IntlProvider, ReactIntlErrorCode } from 'react-intl';
import { appLogger } from '@/vocabulary';
import { useAppSelector } from '../store';
import { formattingLocale } from './formattingLocale';
import { IntlSingletonSource } from './intlSingleton';
import { selectLocale } from './selectLocale';
import { useAccountLocale } from './useAccountLocale';
import { type CatalogueLoaders, useCatalogue } from './useCatalogue';

type Props = { messages: CatalogueLoaders; children: ReactNode };

/**
 * Provides the messages of the current locale. Renders nothing while they load, so that no other
 * language appears for a moment.
 */
export function LanguageProvider({ messages, children }: Props) {
  const locale = useAppSelector(selectLocale);
  const catalogue = useCatalogue(messages, locale);
  useAccountLocale();

  useLayoutEffect(() => {
    document.documentElement.lang = locale;
  }, [locale]);

  if (!catalogue) return null;
  return (
    <IntlProvider
      key={locale}
      locale={formattingLocale(locale)}
      messages={catalogue}
      onError={reportFormatError}
    >
      <IntlSingletonSource>{children}</IntlSingletonSource>
    </IntlProvider>
  );
}

function reportFormatError(error: { code: string }): void {
  // A message that is missing from the catalogue is shown in English.
  if (error.code !== ReactIntlErrorCode.MISSING_TRANSLATION) {
    appLogger.error(error, 'A text could not be formatted');
  }
}
