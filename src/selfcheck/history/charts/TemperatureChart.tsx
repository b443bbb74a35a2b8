/*
 * Draws temperatures as a line over the days, with a scale on the left and the value of one
 * highlighted day above its column. The days placed by `chartWindow` feed the line and the date
 * labels, while the days with a reading also get a mark that can take the focus. Focusing a mark
 * stores its day, and the next render moves the highlight there. The scale, line and highlight are
 * hidden from assistive technology, since the marks already speak each reading.
 */
import { styled, useTheme } from '@mui/material/styles';
import { scaleLinear } from 'd3-scale';
import { line } from 'd3-shape';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { formatMessageOrString, inForcedColours } from '@/ui';
import { dayKey } from '../dayKey';
import { symptomChartMessages } from '../symptomChartMessages';
import type { TemperatureUnitLabel } from '../temperatureUnitLabel';
import { ChartSvg } from './ChartSvg';
import { type ChartProps, chartWindow, type PlacedDay } from './chartWindow';
import { DateLabels } from './DateLabels';
import { DayMark } from './DayMark';

const margin = { top: 20, bottom: 28, left: 45 };
/**
 * With several days the first column starts at 60 - 12 = 48, just right of the tick labels, which
 * end at 45.
 */
const columnWidth = 24;
const ink = '#1a2c40';
const normalTemperature = { '°C': 37, '°F': 98.6 };

const Highlight = styled('rect')({
  fill: '#dfeef6',
  [inForcedColours]: { fill: 'none', stroke: 'Highlight' },
});

/** Estimated width of a character, relative to the font size. */
const characterWidth = 0.5;

/**
 * A missing value becomes NaN and fails the first test. The second drops 0, which would otherwise
 * stretch the scale.
 */
const hasReading = ({ y }: PlacedDay) => Number.isFinite(Number(y)) && Number(y) !== 0;
const toTenths = ({ y }: PlacedDay) => Math.round(Number(y) * 10) / 10;

/** The range of the vertical scale: that of the readings, extended by a fifth at each end. */
function temperatureDomain(readings: number[]): [number, number] {
  const [lowest, highest] = [Math.min(...readings), Math.max(...readings)];
  // Readings from 36 to 38.5 get 0.5 more at each end, so 35.5 to 39. If all readings are equal,
  // the difference is 0 and the value itself is used: 37 alone gives 29.6 to 44.4, not a range
  // without extent.
  const spare = 0.2 * (highest - lowest || lowest);
  return [lowest - spare, highest + spare];
}

export function TemperatureChart(props: ChartProps & { unit?: TemperatureUnitLabel }) {
  const { unit = '°C' } = props;
  const intl = useIntl();
  const { formatNumber } = intl;
  const { palette } = useTheme();
  const shown = chartWindow(props, 60);
  const { days, height, viewBox } = shown;
  const readings = days.filter(hasReading);
  // Starts at the newest reading. Later renders keep the state, even when the window changes.
  const [highlightedX, setHighlightedX] = useState(readings.at(-1)?.x);

  const bottom = height - margin.bottom;
  // Without readings the normal temperature keeps the scale finite, since the minimum of an empty
  // list is Infinity.
  const values = readings.length ? readings.map(({ y }) => Number(y)) : [normalTemperature[unit]];
  // The range runs from bottom to top because y grows downwards in SVG. At a height of 128 it is
  // 100 to 20.
  const scale = scaleLinear(temperatureDomain(values), [bottom, margin.top]);
  // Takes all days, not just the readings: `defined` breaks the line at a day without one, so the
  // days around a gap are not joined.
  const segments = line<PlacedDay>(
    ({ cx }) => cx,
    ({ y }) => scale(Number(y)),
  ).defined(hasReading);
  const ticks = scale.ticks(4).map((tick) => ({ tick, text: `${formatNumber(tick)} ${unit}` }));
  const longestTick = Math.max(...ticks.map(({ text }) => text.length));
  // The largest font size, in view box units, at which the longest label fits left of the margin.
  // "37.5 °C" has 7 characters, so 40 / (7 * 0.5) gives about 11.4.
  const largestTick = (margin.left - 5) / (longestTick * characterWidth);
  const column = ({ cx }: PlacedDay) => ({ x: cx - columnWidth / 2, width: columnWidth });
  // Undefined when the stored day has no reading in the current window. Then no column is
  // highlighted.
  const highlighted = readings.find(({ x }) => x === highlightedX);

  return (
    <>
      <ChartSvg viewBox={viewBox} color={ink}>
        <g aria-hidden>
          <g fill={palette.text.secondary} style={{ fontSize: `min(0.5625rem, ${largestTick}px)` }}>
            {ticks.map(({ tick, text }) => (
              <text key={tick} x={margin.left} y={scale(tick) + 3} textAnchor="end">
                {text}
              </text>
            ))}
          </g>
          {highlighted && (
            <>
              <Highlight {...column(highlighted)} y={margin.top} height={bottom - margin.top} />
              <text
                x={highlighted.cx}
                y={14}
                textAnchor="middle"
                style={{ fontSize: 'min(0.75rem, 18px)' }}
              >
                {`${formatNumber(toTenths(highlighted))} ${unit}`}
              </text>
            </>
          )}
          <path
            d={segments(days) ?? undefined}
            fill="none"
            stroke="currentColor"
            strokeWidth={1.5}
          />
        </g>
        {readings.map((day) => (
          <DayMark
            key={dayKey(day.date)}
            date={day.date}
            description={formatMessageOrString(intl, {
              ...symptomChartMessages.temperature,
              values: {
                measurement: formatNumber(toTenths(day)),
                unit: unit === '°C' ? 'Celsius' : 'Fahrenheit',
              },
            })}
            onFocus={() => setHighlightedX(day.x)}
          >
            <rect
              {...column(day)}
              y={margin.top + 2}
              height={bottom - margin.top - 4}
              fill="transparent"
            />
            <circle cx={day.cx} cy={scale(toTenths(day))} r={2.5} fill="currentColor" />
          </DayMark>
        ))}
      </ChartSvg>
      <DateLabels {...shown} />
    </>
  );
}
