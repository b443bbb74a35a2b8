import { type ReactNode, useLayoutEffect } from 'react';
import { IntlProvider, ReactIntlErrorCode } from 'react-intl';
import { appLogger } from '@/vocabulary';
import { useAppSelector } from '../store';
import { formattingLocale } from './formattingLocale';
import { IntlSingletonSource } from './intlSingleton';
import { selectLocale } from './selectLocale';
import { useAccountLocale } from './useAccountLocale';
import { type CatalogueLoaders, useCatalogue } from './useCatalogue';
import { MessageText } from './wholeTerms';

type Props = {
  messages: CatalogueLoaders;
  /** Whether the page may reload to get messages that are missing. */
  canReload: () => boolean;
  children: ReactNode;
};

/**
 * Provides the messages of the current locale. Renders nothing while they load, so that no other
 * language appears for a moment. A locale without messages shows the English ones, and the page then
 * is an English page: its dates, numbers and text direction too.
 */
export function LanguageProvider({ messages, canReload, children }: Props) {
  const locale = useAppSelector(selectLocale);
  const catalogue = useCatalogue(messages, locale, canReload);
  useAccountLocale();

  const language = catalogue?.language;
  useLayoutEffect(() => {
    if (language) document.documentElement.lang = language;
  }, [language]);

  if (!catalogue) return null;
  return (
    <IntlProvider
      // A late catalogue has the same key, so that it leaves the state of the components alone.
      key={locale}
      locale={formattingLocale(catalogue.language)}
      messages={catalogue.messages}
      textComponent={MessageText}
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
