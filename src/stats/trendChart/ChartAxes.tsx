/*
 * Draws the two axes of the trend chart as SVG groups, in the same units as `plot`. Each axis
 * takes its own scale from the chart, asks it for ticks and moves one small group per tick into
 * place, so lines and labels inside can use fixed offsets. With more than seven ticks, alternate
 * labels get the class `minor`, which the chart's styles hide on narrow screens.
 */
import { useIntl } from 'react-intl';
import { type ChartScales, plot } from './chartGeometry';
import { localiseTick, timeTickLabel } from './chartLocale';

const tickLength = 10;
const labelDistance = tickLength + 3;

export function TimeAxis({ x }: Pick<ChartScales, 'x'>) {
  const intl = useIntl();
  const ticks = x.ticks();
  // Hiding every other label must not hide the one with the year.
  const yearIndex = Math.max(
    0,
    ticks.findIndex((tick) => tick.getUTCMonth() === 0),
  );
  // The difference is negative before January, so the test is `!== 0`: with January at index 3,
  // index 0 gives -3 % 2 = -1 and is minor, while 1 and 3 stay.
  const isMinor = (index: number) => ticks.length > 7 && (index - yearIndex) % 2 !== 0;
  return (
    <g
      id="xAxisGroup"
      className="axis"
      transform={`translate(0,${plot.bottom})`}
      textAnchor="middle"
    >
      <line x1={plot.left} x2={plot.right} />
      {ticks.map((tick, index) => (
        <g key={tick.getTime()} transform={`translate(${x(tick)},0)`}>
          <line y2={tickLength} />
          <text y={labelDistance} dy="0.85em" className={isMinor(index) ? 'minor' : undefined}>
            {timeTickLabel(tick, intl)}
          </text>
        </g>
      ))}
    </g>
  );
}

export function ValueAxis({ y }: Pick<ChartScales, 'y'>) {
  const { locale } = useIntl();
  // The values are numbers of people, so fractions make no sense.
  const ticks = y.ticks().filter(Number.isInteger);
  // `,d` gives whole numbers with English commas, which `localiseTick` then swaps: 1,500 becomes
  // 1.500 in French.
  const format = y.tickFormat(undefined, ',d');
  return (
    <g id="yAxisGroup" className="axis" transform={`translate(${plot.left},0)`} textAnchor="end">
      <line y1={plot.top} y2={plot.bottom} />
      {ticks.map((tick, index) => (
        <g key={tick} transform={`translate(0,${y(tick)})`}>
          <line x2={-tickLength} />
          <line className="grid" x2={plot.right - plot.left} />
          <text
            x={-labelDistance}
            dy="0.32em"
            className={ticks.length > 7 && index % 2 === 1 ? 'minor' : undefined}
          >
            {localiseTick(format(tick), locale)}
          </text>
        </g>
      ))}
    </g>
  );
}
