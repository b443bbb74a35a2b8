import type { IntlShape } from 'react-intl';
import { appLogger, regionSymbols } from '../../vocabulary';

/** What the logo of a region's government shows; only some regions have one. */
export function getProvincialLogoTitle(
  { formatMessage }: Pick<IntlShape, 'formatMessage'>,
  region: string,
): string {
  const symbol = regionSymbols[region];
  if (symbol) return formatMessage(symbol);
  appLogger.error(`[Provincial Logo] Unsupported province: ${region}`);
  return '';
}
