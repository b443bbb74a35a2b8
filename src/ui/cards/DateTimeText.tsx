/*
 * Shows a moment as localised text inside a `time` element. The input is parsed into a Luxon
 * DateTime, the locale selects the patterns, and the requested parts are joined with a space.
 */
import { DateTime } from 'luxon';
import { useIntl } from 'react-intl';

const english = { date: 'MMMM d, yyyy', time: 'hh:mm a' };

const formats: Record<string, typeof english> = {
  en: english,
  fr: { date: 'd MMMM yyyy', time: "HH'h'mm" },
};

/** A date, milliseconds, or an ISO 8601 text. */
type Props = { time: Date | number | string };

type FormattedProps = Props & { parts: readonly (keyof typeof english)[] };

function FormattedTime({ time, parts }: FormattedProps) {
  const { locale } = useIntl();
  const moment =
    typeof time === 'string' ? DateTime.fromISO(time) : DateTime.fromMillis(Number(time));
  // An unreadable text or an invalid Date renders nothing.
  if (!moment.isValid) return null;

  // The lookup is by exact name, so "fr-CA" gets the English pattern, though with French month
  // names.
  const format = formats[locale] ?? english;
  return (
    <time dateTime={moment.toUTC().toISO()}>
      {moment.setLocale(locale).toFormat(parts.map((part) => format[part]).join(' '))}
    </time>
  );
}

/** Renders a date and time in the current locale and the device's time zone. */
export const DateTimeText = Object.assign(
  ({ time }: Props) => <FormattedTime time={time} parts={['date', 'time']} />,
  {
    Date: ({ time }: Props) => <FormattedTime time={time} parts={['date']} />,
    Time: ({ time }: Props) => <FormattedTime time={time} parts={['time']} />,
  },
);
