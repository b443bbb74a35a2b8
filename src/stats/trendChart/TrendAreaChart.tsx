/*
 * Loads the figures of one area and draws one measure as a filled curve with axes and a tooltip.
 * The first query result becomes a list of points, from which the scales are built on each render;
 * area, axes and tooltip share these scales and so stay aligned. The only state is the pointer's
 * horizontal position. Mouse and touch handlers set it, and the picked point is derived from it.
 */
import { styled } from '@mui/material/styles';
import { area } from 'd3-shape';
import { type TouchEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { inForcedColours } from '@/ui';
import { formatMeasureLabel, type StatsMeasure, StatsMeasureColour } from '../figures/measures';
import { type ChartPoint, chartPoints } from '../figures/statNumbers';
import { statsMessages } from '../figures/statsMessages';
import { useDetailedStatsQuery } from '../figures/useDetailedStatsQuery';
import { MEASURE_COLOUR_RAMPS } from '../legends/legendBins';
import { TimeAxis, ValueAxis } from './ChartAxes';
import { ChartTooltip } from './ChartTooltip';
import { type ChartScales, chartScales, chartSize, pickPoint, plot } from './chartGeometry';

const Frame = styled('div')({
  width: '100%',
  paddingBlock: '0.5rem',
  overflow: ['hidden', 'clip'],
});

/**
 * Lengths inside the drawing are in viewBox units and shrink with it: on a screen where the 650
 * units take 325 px, the font size of 21 shows as 10.5 px.
 */
const Drawing = styled('svg')(({ theme }) => ({
  display: 'block',
  width: '100%',
  overflow: 'visible',
  font: '14px Roboto, sans-serif',
  fontFamily: theme.typography.fontFamily,
  // Horizontal touch moves select a point of the chart; vertical ones scroll the page.
  touchAction: 'pan-y pinch-zoom',
  userSelect: 'none',
  '& path': { transition: 'd 500ms linear' },
  '@media (prefers-reduced-motion: reduce)': { '& path': { transition: 'none' } },
  '& .axis': { fill: theme.palette.text.primary },
  '& .axis line': { stroke: theme.palette.text.secondary },
  [inForcedColours]: {
    '& .axis': { fill: 'CanvasText' },
    '& .axis line': { stroke: 'CanvasText' },
  },
  '& .axis .grid': { opacity: 0.16 },
  // On a phone the SVG shrinks to half its size, so it has fewer and larger labels there.
  [theme.breakpoints.down('sm')]: {
    marginLeft: '6%',
    fontSize: 21,
    '& .minor': { display: 'none' },
  },
}));

/**
 * Matched by index to the reversed colour ramp, so the ramp's last colour sits at the bottom of
 * the plot. A ramp with more than seven colours needs more offsets here, or its extra stops have
 * none.
 */
const gradientOffsets = ['0%', '1%', '20%', '40%', '60%', '80%', '100%'];

/**
 * `userSpaceOnUse` ties the colours to the height of the plot rather than to the shape's own
 * bounds, so a low curve shows only the lower colours. The id is the one that the area's `fill`
 * refers to.
 */
const AreaGradient = ({ stat }: { stat: StatsMeasure }) => (
  <linearGradient
    id="area-gradient"
    gradientUnits="userSpaceOnUse"
    x1={0}
    y1={plot.bottom}
    x2={0}
    y2={plot.top}
  >
    {[...MEASURE_COLOUR_RAMPS[stat]].reverse().map((colour, index) => (
      <stop key={colour} offset={gradientOffsets[index]} stopColor={colour} />
    ))}
  </linearGradient>
);

/**
 * The area reaches from the line of the value 0 up to each value. d3 returns null for an empty
 * series, which the `d` attribute's type does not accept.
 */
const areaPath = (points: ChartPoint[], { x, y }: ChartScales) =>
  area<ChartPoint>(
    ({ time }) => x(time),
    y(0),
    ({ value }) => y(value),
  )(points) ?? undefined;

type Props = { province?: string | null; healthRegion?: string | null; stat: StatsMeasure };

/** An area chart of one measure's daily values in one area. */
export function TrendAreaChart({ province, healthRegion, stat }: Props) {
  const { formatMessage } = useIntl();
  // Kept in viewBox units rather than as a point, so that the tooltip picks again from the current
  // points when the data or the measure changes. Undefined means that nothing points at the chart.
  const [pointerX, setPointerX] = useState<number>();
  // Without a result the list is empty: area and axes are left out, and `pickPoint` returns
  // undefined even if the pointer is already over the chart.
  const result = useDetailedStatsQuery(province, healthRegion).data?.results[0];
  const points = result ? chartPoints(result, stat) : [];
  const scales = chartScales(points);
  const picked =
    pointerX === undefined ? undefined : pickPoint(points, scales.x.invert(pointerX).getTime());

  // Converts screen pixels to viewBox units. If the drawing starts at 20 px and is 325 px wide, a
  // pointer at 182.5 px gives 162.5 / 325 * 650 = 325, the middle of the plot.
  const follow = (drawing: Element, clientX: number) => {
    const { left, width } = drawing.getBoundingClientRect();
    setPointerX(((clientX - left) / width) * chartSize.width);
  };
  // Only the first finger counts, and an empty touch list changes nothing.
  const followFinger = ({ currentTarget, touches }: TouchEvent) =>
    touches[0] && follow(currentTarget, touches[0].clientX);
  const hideTooltip = () => setPointerX(undefined);

  const statistic = formatMeasureLabel(stat).toLowerCase();
  return (
    <Frame>
      <Drawing
        role="img"
        viewBox={`0 0 ${chartSize.width} ${chartSize.height}`}
        onMouseMove={({ currentTarget, clientX }) => follow(currentTarget, clientX)}
        onMouseLeave={hideTooltip}
        onTouchMove={followFinger}
        onTouchEnd={hideTooltip}
        onTouchCancel={hideTooltip}
      >
        <title>{formatMessage(statsMessages.chartAltText, { statistic })}</title>
        <AreaGradient stat={stat} />
        {points.length > 0 && (
          <>
            <path
              d={areaPath(points, scales)}
              fill="url(#area-gradient)"
              stroke={StatsMeasureColour[stat]}
              strokeLinejoin="round"
            />
            <TimeAxis x={scales.x} />
            <ValueAxis y={scales.y} />
          </>
        )}
        <g id="tooltipGroup" pointerEvents="none" display={picked ? undefined : 'none'}>
          {picked && <ChartTooltip point={picked} stat={stat} scales={scales} />}
        </g>
      </Drawing>
    </Frame>
  );
}
