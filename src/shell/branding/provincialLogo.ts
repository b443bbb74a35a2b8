import type { IntlShape } from 'react-intl';
import { regionSymbols } from '@/vocabulary';

const logos = import.meta.glob<string>('./pictures/regions/*.svg', {
  eager: true,
  query: '?no-inline',
  import: 'default',
});

/** The URL of the logo of a region's government. Only some regions have one. */
export function getProvincialLogo(region: string): string | undefined {
  return logos[`./pictures/regions/${region}.svg`];
}

/** The alternative text of the logo that `getProvincialLogo` returns. */
export function getProvincialLogoTitle(
  { formatMessage }: Pick<IntlShape, 'formatMessage'>,
  region: string,
): string {
  const symbol = regionSymbols[region];
  return symbol ? formatMessage(symbol) : '';
}
