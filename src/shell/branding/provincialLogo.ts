import type { IntlShape } from 'react-intl';
import { appLogger, regionSymbols } from '../../vocabulary';

const logos = import.meta.glob<string>('./pictures/regions/*.svg', {
  eager: true,
  query: '?no-inline',
  import: 'default',
});

/** The address of the picture; only some regions' governments have a logo. */
export function getProvincialLogo(region: string): string | undefined {
  return logos[`./pictures/regions/${region}.svg`];
}

export function getProvincialLogoTitle(
  { formatMessage }: Pick<IntlShape, 'formatMessage'>,
  region: string,
): string {
  const symbol = regionSymbols[region];
  if (symbol) return formatMessage(symbol);
  appLogger.error(`[Provincial Logo] Unsupported province: ${region}`);
  return '';
}
