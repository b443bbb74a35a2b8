import { defineMessages, type IntlShape } from 'react-intl';
import { formatMessageOrString } from '../../ui';
import { commonMessages } from '../../vocabulary';

const { asOfDateTime } = defineMessages({
  asOfDateTime: {
    id: 'omv.components.recommendationCard.asOfDateTime',
    defaultMessage: 'As of {dateTime}',
  },
});

/** "As of Mar 05, 2021 (2:05 PM)", in one piece, so that it is read as one. */
export function formatAsOf(intl: IntlShape, time: string): string {
  const date = intl.formatDate(time, { year: 'numeric', month: 'short', day: '2-digit' });
  const dateTime = formatMessageOrString(intl, {
    ...commonMessages.formattedDateTime,
    values: { date, time: intl.formatTime(time) },
  });
  return formatMessageOrString(intl, { ...asOfDateTime, values: { dateTime } });
}
