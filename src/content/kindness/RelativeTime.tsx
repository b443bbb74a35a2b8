import { useIntl } from 'react-intl';

// The time is given in the first of these units that is not longer than the time difference.
const secondsPerUnit = [
  ['year', 31_536_000],
  ['month', 2_592_000],
  ['week', 604_800],
  ['day', 86_400],
  ['hour', 3600],
  ['minute', 60],
] as const;

type Props = { value?: Date | string | number | null; options?: Intl.RelativeTimeFormatOptions };

/** Shows a time as "3 hours ago", for example, or as "now" if it is less than a minute away. */
export function RelativeTime({ value, options }: Props) {
  const { formatRelativeTime } = useIntl();
  const date = new Date(value ?? Number.NaN);
  const seconds = (date.getTime() - Date.now()) / 1000;
  if (Number.isNaN(seconds)) return null;

  const [unit, length] = secondsPerUnit.find(([, size]) => Math.abs(seconds) >= size) ?? [];
  return (
    <time dateTime={date.toISOString()}>
      {unit && length
        ? formatRelativeTime(Math.trunc(seconds / length), unit, options)
        : formatRelativeTime(0, 'second', { numeric: 'auto', ...options })}
    </time>
  );
}
