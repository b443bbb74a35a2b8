import { FormattedMessage } from 'react-intl';
import { intlSingleton } from '@/core/language';
import { regionNames } from '@/vocabulary';

/** Formats a region's name outside React components. Returns the code of an unknown region. */
export function formatRegionName(code: string, isAbbreviated = false): string {
  const name = regionNames[isAbbreviated ? `${code}-abbr` : code];
  return name?.id ? intlSingleton.formatMessage(name) : code;
}

export function RegionName({ code }: { code: string }) {
  const name = regionNames[code];
  return name && <FormattedMessage {...name} />;
}
