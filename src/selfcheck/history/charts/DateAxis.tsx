/*
 * Draws the dates above the charts, with buttons that move them by one day. The positions come
 * from `chartWindow`, so charts that use the same window line up with the numbers. No date is
 * stored here: a press calculates a new one from `endDate` and passes it to `setCurrentDate`, and
 * the axis moves when the parent renders it with the new date.
 */
import IconButton from '@mui/material/IconButton';
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { glyphs, IconSvg } from '@/ui';
import { symptomChartMessages as messages } from '../symptomChartMessages';
import { ChartSvg } from './ChartSvg';
import { type ChartProps, chartWindow } from './chartWindow';
import { addDays } from './daySeries';

/**
 * The relative position makes this block the frame for the absolutely placed buttons.
 */
const Block = styled('div')(({ theme }) => ({
  position: 'relative',
  paddingTop: theme.spacing(1.5),
  borderBottom: `2px solid ${theme.palette.gray.light}`,
}));

const Months = styled('div')(({ theme }) => ({
  color: theme.palette.text.primary,
  fontFamily: theme.typography.fontFamily,
  fontWeight: 'bold',
  textAlign: 'center',
}));

// Grows with the user's text size until two days would nearly touch.
const Day = styled('text')({ fontSize: 'min(0.625rem, 18px)' });

// The buttons lie over the margins of the axis, so that its dates stay aligned with the charts.
const Buttons = styled('div')(({ theme }) => ({
  position: 'absolute',
  inset: 'auto 0 0',
  display: 'flex',
  justifyContent: 'space-between',
  paddingInline: theme.spacing(0.5),
  // Larger icons would cover a date.
  '& svg': { fontSize: 'min(1.5rem, 32px)' },
}));

type ButtonsProps = { endDate: Date; setCurrentDate?: (date: Date) => void };

const steps = [
  { days: -1, icon: glyphs.chevronLeft, label: messages.symptomChartSeePreviousDay },
  { days: 1, icon: glyphs.chevronRight, label: messages.symptomChartSeeNextDay },
];

/**
 * Without `setCurrentDate` the buttons are still shown, but a press does nothing.
 */
export function DateAxisButtons({ endDate, setCurrentDate }: ButtonsProps) {
  const { formatMessage } = useIntl();
  return (
    <Buttons>
      {steps.map(({ days, icon, label }) => (
        <IconButton
          key={days}
          color="primary"
          aria-label={formatMessage(label)}
          onClick={() => setCurrentDate?.(addDays(endDate, days))}
        >
          <IconSvg icon={icon} />
        </IconButton>
      ))}
    </Buttons>
  );
}

export function DateAxis({ setCurrentDate, ...props }: ChartProps & ButtonsProps) {
  const { formatDate } = useIntl();
  const { days, viewBox } = chartWindow(props);
  // The set keeps each name once, in the order of the days: 30 January to 2 February gives
  // "January - February".
  const months = new Set(days.map(({ date }) => formatDate(date, { month: 'long' })));
  // Screen readers skip the day numbers but still reach the months and the labelled buttons.
  return (
    <Block>
      <Months>{[...months].join(' - ')}</Months>
      <ChartSvg viewBox={viewBox} aria-hidden>
        {days.map(({ x, cx }) => (
          <Day key={x} x={cx} y={19} textAnchor="middle">
            {x}
          </Day>
        ))}
      </ChartSvg>
      <DateAxisButtons endDate={props.endDate} setCurrentDate={setCurrentDate} />
    </Block>
  );
}
