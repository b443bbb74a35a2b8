import { defineMessages, useIntl } from 'react-intl';
import { CaptionText } from '@/ui';

const messages = defineMessages({
  lastUpdated: { id: 'omv.containers.stats.lastUpdated', defaultMessage: 'Last updated:' },
});

/** "Mar 05, 2021 2:30 PM", in the user's locale and time zone. */
export function PublishedAt({ date, hideTime }: { date: string; hideTime?: boolean }) {
  const { formatDate, formatTime } = useIntl();
  if (Number.isNaN(Date.parse(date))) return null;
  const day = formatDate(date, { year: 'numeric', month: 'short', day: '2-digit' });
  return <time dateTime={date}>{hideTime ? day : `${day} ${formatTime(date)}`}</time>;
}

type Dates = readonly (string | undefined)[];

/** Returns the newest valid date, or undefined if there is none. */
export function newestDate(dates: Dates): string | undefined {
  const times = dates.map((date) => Date.parse(date ?? '')).filter(Number.isFinite);
  return times.length > 0 ? new Date(Math.max(...times)).toISOString() : undefined;
}

/** Shows the newest of the dates in a caption. Renders nothing if no date is valid. */
export function LastUpdated({ dates }: { dates: Dates }) {
  const { formatMessage } = useIntl();
  const newest = newestDate(dates);
  if (!newest) return null;
  return (
    <CaptionText
      text={
        <>
          {formatMessage(messages.lastUpdated)} <PublishedAt date={newest} />
        </>
      }
    />
  );
}
