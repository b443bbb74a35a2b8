/*
 * Draws a row of dots, one for each day, for severities, yes or no answers and test results. The
 * three exported charts differ only in `dotOf`, which turns a day's value into colours, text and a
 * class name. `DotChart` does the rest: it places the days, puts the row's name above them and
 * wraps each dot in a mark with an accessible name. A passed `colorMap` replaces the theme's
 * colours entirely.
 */
import { styled, useTheme } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { booleanColours, severityColours, testResultColours } from '../chartColours';
import { dayKey } from '../dayKey';
import { MarkSign } from '../MarkSign';
import {
  symptomChartMessages as messages,
  severityMessages,
  testResultText,
} from '../symptomChartMessages';
import type { DayValue } from '../symptomRow';
import { ChartSvg } from './ChartSvg';
import { type ChartProps, chartWindow } from './chartWindow';
import { DayMark } from './DayMark';

const radius = 9;
/**
 * Dots are centred between this height and the bottom edge. In a chart 60 high that is (20 + 60) /
 * 2 = 40, so they span 31 to 49.
 */
const dotsTop = 20;

// Stands in the empty upper part of the chart. A name that needs more room moves the chart down.
const Name = styled('div')(({ theme }) => ({
  minHeight: 42,
  marginBottom: -42,
  padding: '13px 8px 8px',
  boxSizing: 'border-box',
  color: theme.palette.text.primary,
  fontFamily: theme.typography.fontFamily,
  fontSize: '0.875rem',
  lineHeight: '1.25rem',
}));

type Dot = {
  /** Without a fill the dot is an empty ring. */
  fill?: string;
  stroke?: string;
  /** Follows the row's label in the accessible name. */
  text?: string;
  className?: string;
};

function DotChart({ dotOf, ...props }: ChartProps & { dotOf: (value: DayValue) => Dot }) {
  const { days, width, height, viewBox } = chartWindow(props);
  const { chartLabel } = props;
  // The name starts level with the first dot's left edge. A first day at 60 gives 51, which
  // becomes 7.4% in a view box 686 wide.
  const firstDot = (days[0]?.cx ?? 0) - radius;
  return (
    <>
      <Name aria-hidden style={{ paddingLeft: `${(100 * firstDot) / width}%` }}>
        {chartLabel}
      </Name>
      <ChartSvg viewBox={viewBox}>
        {days.map(({ date, cx, y }) => {
          const { fill = 'transparent', stroke, text, className } = dotOf(y);
          return (
            <DayMark
              key={dayKey(date)}
              date={date}
              description={[chartLabel, text].filter(Boolean).join(' ')}
              className={className}
              transform={`translate(${cx} ${(dotsTop + height) / 2})`}
            >
              <circle r={radius} fill={fill} stroke={stroke} />
              <MarkSign value={String(y)} size={radius} />
            </DayMark>
          );
        })}
      </ChartSvg>
    </>
  );
}

export function SeverityChart({ colorMap, ...props }: ChartProps) {
  const { formatMessage } = useIntl();
  const theme = useTheme();
  const colours = colorMap ?? severityColours(theme);
  const dotOf = (level: DayValue): Dot => {
    // A missing value becomes NaN here and finds no name, so the text says that there is no data.
    const name = severityMessages[Number(level)];
    return {
      fill: colours[String(level)],
      stroke: level === undefined ? colours[0] : 'black',
      text: formatMessage(name ?? messages.legendNoData),
    };
  };
  return <DotChart {...props} dotOf={dotOf} />;
}

export function BooleanChart({ colorMap, ...props }: ChartProps) {
  const { formatMessage } = useIntl();
  const theme = useTheme();
  const { true: present, false: absent } = colorMap ?? booleanColours(theme);
  const dotOf = (isChecked: DayValue): Dot => {
    // Has no text, so the accessible name ends with the row's label, as in "April 26: Chills".
    if (isChecked === true) return { fill: present, stroke: present, className: 'check' };
    // Only `false` counts as an absent symptom. Any other value but `true` is shown as a day
    // without an entry.
    const dot =
      isChecked === false
        ? { fill: absent, stroke: 'black', text: formatMessage(messages.noSymptomLabel) }
        : { stroke: absent, text: formatMessage(messages.legendNoData) };
    return { ...dot, className: 'unchecked' };
  };
  return <DotChart {...props} dotOf={dotOf} />;
}

/**
 * Only these results give a class name of their own, such as "positiveCheck". Others, and days
 * without a result, get "noCheck".
 */
const signedResults: DayValue[] = ['positive', 'negative', 'indeterminate'];

export function TestResultChart({ colorMap, ...props }: ChartProps) {
  const intl = useIntl();
  const theme = useTheme();
  const colours = colorMap ?? testResultColours(theme);
  // A result without a colour in the map is drawn as an empty ring in the colour of `none`.
  const dotOf = (result: DayValue): Dot => ({
    fill: colours[String(result)],
    stroke: colours[String(result)] ?? colours.none,
    text: result ? testResultText(intl, String(result)) : intl.formatMessage(messages.legendNoData),
    className: signedResults.includes(result) ? `${result}Check` : 'noCheck',
  });
  return <DotChart {...props} dotOf={dotOf} />;
}
