import type { IntlShape } from 'react-intl';
import { recommendationCardMessages } from '@/shell/feedParts';
import { formatMessageOrString } from '@/ui';
import { commonMessages } from '@/vocabulary';

/**
 * Returns "As of Mar 05, 2021 (2:05 PM)" as one string, which screen readers read without a break.
 */
export function formatAsOf(
  intl: IntlShape,
  time: string,
  day: '2-digit' | 'numeric' = '2-digit',
): string {
  const date = intl.formatDate(time, { year: 'numeric', month: 'short', day });
  const dateTime = formatMessageOrString(intl, {
    ...commonMessages.formattedDateTime,
    values: { date, time: intl.formatTime(time) },
  });
  return intl.formatMessage(recommendationCardMessages.asOfDateTime, { dateTime });
}
