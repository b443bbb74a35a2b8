import { useEffect, useEffectEvent, useState } from 'react';
import { appLogger, type MessageCatalogue } from '@/vocabulary';
import { reloadForMissingCode } from '../routing/reloadForMissingCode';

export type CatalogueLoaders = Readonly<Record<string, () => Promise<MessageCatalogue>>>;

/** The messages that show, and their language. */
type Catalogue = { language: string; messages: MessageCatalogue };

const patienceInMs = 4000;

/** Empty, because the `defaultMessage` of each message in the code is in English. */
const english: Catalogue = { language: 'en', messages: {} };

/**
 * Returns the messages of the locale. Returns undefined while they are loading, but after a few
 * seconds the English messages, until those of the locale arrive.
 *
 * Missing messages are requested again when the network returns. The page also reloads for them,
 * but only if it is still empty and `canReload` returns true, so that nobody loses what they typed.
 */
export function useCatalogue(
  loaders: CatalogueLoaders,
  locale: string,
  canReload: () => boolean,
): Catalogue | undefined {
  const load = locale !== 'en' && Object.hasOwn(loaders, locale) ? loaders[locale] : undefined;
  const [latest, setLatest] = useState<{ locale: string; catalogue: Catalogue }>();
  const loaded = latest?.locale === locale ? latest.catalogue : undefined;
  const catalogue = load ? loaded : english;
  const reload = useEffectEvent(() => !catalogue && canReload() && reloadForMissingCode());

  useEffect(() => {
    if (!load) return undefined;
    let isWanted = true;

    const show = (shown: Catalogue) => {
      clearTimeout(deadline);
      setLatest({ locale, catalogue: shown });
    };

    const request = async () => {
      try {
        const messages = await load();
        if (isWanted) show({ language: locale, messages });
      } catch (error) {
        if (!isWanted) return;
        appLogger.error(error, `The texts of the locale "${locale}" could not be loaded`);
        window.addEventListener('online', request, { once: true });
        if (!reload()) show(english);
      }
    };

    const deadline = setTimeout(show, patienceInMs, english);
    void request();
    return () => {
      isWanted = false;
      clearTimeout(deadline);
      window.removeEventListener('online', request);
    };
  }, [load, locale]);

  return catalogue;
}
