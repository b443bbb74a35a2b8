import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { formatMessageOrString } from '@/ui';
import { symptomChartMessages } from '../symptomChartMessages';

type Props = ComponentProps<'g'> & { date: Date; description: string };

/** What a chart shows for one day: a tab stop that reads "April 26: Cough Mild". */
export function DayMark({ date, description, ...group }: Props) {
  const intl = useIntl();
  const label = formatMessageOrString(intl, {
    ...symptomChartMessages.dayLabel,
    values: { date: intl.formatDate(date, { month: 'long', day: 'numeric' }), description },
  });
  // biome-ignore lint/a11y/noInteractiveElementToNoninteractiveRole: users tab through the days.
  return <g role="img" tabIndex={0} aria-label={label} {...group} />;
}
