import { useEffect, useState } from 'react';
import { appLogger, type MessageCatalogue } from '@/vocabulary';

export type CatalogueLoaders = Readonly<Record<string, () => Promise<MessageCatalogue>>>;

/** Empty, because the `defaultMessage` of each message in the code is in English. */
const english: MessageCatalogue = {};

/** Returns the messages of the locale, or undefined while they are loading. */
export function useCatalogue(loaders: CatalogueLoaders, locale: string) {
  const load = locale !== 'en' && Object.hasOwn(loaders, locale) ? loaders[locale] : undefined;
  const [loaded, setLoaded] = useState<{ locale: string; catalogue: MessageCatalogue }>();

  useEffect(() => {
    if (!load) return undefined;
    let isWanted = true;
    const show = (catalogue: MessageCatalogue) => isWanted && setLoaded({ locale, catalogue });
    load().then(show, (error) => {
      appLogger.error(error, `The texts of the locale "${locale}" could not be loaded`);
      show(english);
    });
    return () => {
      isWanted = false;
    };
  }, [load, locale]);

  if (!load) return english;
  return loaded?.locale === locale ? loaded.catalogue : undefined;
}
