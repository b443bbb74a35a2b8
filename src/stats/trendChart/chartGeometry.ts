import { scaleLinear, scaleUtc } from 'd3-scale';
import type { ChartPoint } from '../figures/statNumbers';

export const chartSize = { width: 650, height: 310 };
export const plot = { left: 70, right: 580, top: 20, bottom: 270 };

export function chartScales(points: readonly ChartPoint[]) {
  const times = points.map(({ time }) => time);
  // At least 1, since a scale from 0 to 0 would put all points at half the height.
  const largest = Math.max(1, ...points.map(({ value }) => value));
  return {
    x: scaleUtc([Math.min(...times), Math.max(...times)], [plot.left, plot.right]),
    y: scaleLinear([0, largest], [plot.bottom, plot.top]).nice(),
  };
}

export type ChartScales = ReturnType<typeof chartScales>;

const dayInMs = 86_400_000;
const startOfDay = (time: number) => new Date(time).setHours(0, 0, 0, 0);
// Rounded, since a day on which the clocks change has 23 or 25 hours.
const daysBetween = (from: number, to: number) =>
  Math.round((startOfDay(to) - startOfDay(from)) / dayInMs);

/**
 * Returns the point nearest to `time`, counted in calendar days of the device. Of two equally near
 * points it is the earlier one.
 */
export function pickPoint(points: readonly ChartPoint[], time: number): ChartPoint | undefined {
  const index = points.findIndex((point, index) => index > 0 && point.time >= time);
  const [before, after] = [points[index - 1], points[index]];
  if (!before || !after) return points.at(-1);
  return daysBetween(before.time, time) > daysBetween(time, after.time) ? after : before;
}

/**
 * Returns the top left corner of the tooltip. It is centred on the point but stays inside the plot,
 * in the half above or below that does not contain the point.
 */
export function placeTooltip({ x, y }: { x: number; y: number }, width: number) {
  return {
    left: Math.max(plot.left, Math.min(x - width / 2, plot.right - width)),
    top: plot.bottom * (y > plot.bottom / 2 ? 0.25 : 0.75),
  };
}
