import { scalePoint } from 'd3-scale';
import type { ColourMap } from '../chartColours';
import type { ValuesByDay } from '../symptomRow';
import { type DayPoint, daySeries } from './daySeries';

export type ChartProps = {
  startDate: Date;
  endDate: Date;
  /** The number of days shown. */
  displayLimit?: number;
  /** Size of the SVG view box. */
  vbWidth?: number;
  vbHeight?: number;
  massagedResponses?: ValuesByDay;
  chartLabel?: string;
  colorMap?: ColourMap;
};

/** `cx` is the day's position in the view box. */
export type PlacedDay = DayPoint & { cx: number };

/** All charts place their days alike, so that the marks stand under the dates of the axis. */
export function chartWindow(props: ChartProps, defaultHeight = 50) {
  const { startDate, endDate, massagedResponses = {}, displayLimit = 14 } = props;
  const { vbWidth = 500, vbHeight = defaultHeight } = props;
  const points = daySeries(startDate, endDate, massagedResponses, displayLimit);
  const position = scalePoint(
    points.map(({ x }) => x),
    [60, vbWidth - 40],
  );
  const days = points.map((point): PlacedDay => ({ ...point, cx: position(point.x) ?? 0 }));
  return {
    days,
    dayWidth: position.step(),
    width: vbWidth,
    height: vbHeight,
    viewBox: `0 0 ${vbWidth} ${vbHeight}`,
  };
}

export type ChartWindow = ReturnType<typeof chartWindow>;
