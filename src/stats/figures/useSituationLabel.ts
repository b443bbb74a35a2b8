import { useIntl } from 'react-intl';
import { formatAreaName } from './areas';
import { statsMessages } from './statsMessages';

/** Returns the accessible name for the table with an area's totals. */
export function useSituationLabel(province: string | null | undefined): string {
  const title = useIntl().formatMessage(statsMessages.situationInNumbersTitle);
  return `${title} ${formatAreaName(province)}.`;
}
