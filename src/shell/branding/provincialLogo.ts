import type { IntlShape } from 'react-intl';
import { regionSymbols } from '@/vocabulary';

const logos = import.meta.glob<string>('./pictures/regions/*.svg', {
  eager: true,
  query: '?no-inline',
  import: 'default',
});

/** The address of the picture; only some regions' governments have a logo. */
export function getProvincialLogo(region: string): string | undefined {
  return logos[`./pictures/regions/${region}.svg`];
}

/** What that picture shows, for those who cannot see it. */
export function getProvincialLogoTitle(
  { formatMessage }: Pick<IntlShape, 'formatMessage'>,
  region: string,
): string {
  const symbol = regionSymbols[region];
  return symbol ? formatMessage(symbol) : '';
}
