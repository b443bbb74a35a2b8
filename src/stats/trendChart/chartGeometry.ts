import { scaleLinear, scaleUtc } from 'd3-scale';
import type { ChartPoint } from '../figures/statNumbers';

export const chartSize = { width: 650, height: 310 };
export const plot = { left: 70, right: 580, top: 20, bottom: 270 };

export function chartScales(points: readonly ChartPoint[]) {
  const times = points.map(({ time }) => time);
  // With nothing but zeros the scale would have no height, and put them in its middle.
  const largest = Math.max(1, ...points.map(({ value }) => value));
  return {
    x: scaleUtc([Math.min(...times), Math.max(...times)], [plot.left, plot.right]),
    y: scaleLinear([0, largest], [plot.bottom, plot.top]).nice(),
  };
}

export type ChartScales = ReturnType<typeof chartScales>;

const dayInMs = 86_400_000;
const startOfDay = (time: number) => new Date(time).setHours(0, 0, 0, 0);
// Rounded, since the day on which the clocks change is shorter or longer.
const daysBetween = (from: number, to: number) =>
  Math.round((startOfDay(to) - startOfDay(from)) / dayInMs);

/** The nearest point by the device's calendar days; the earlier one of two that are as near. */
export function pickPoint(points: readonly ChartPoint[], time: number): ChartPoint | undefined {
  const index = points.findIndex((point, index) => index > 0 && point.time >= time);
  const [before, after] = [points[index - 1], points[index]];
  if (!before || !after) return points.at(-1);
  return daysBetween(before.time, time) > daysBetween(time, after.time) ? after : before;
}

/** The top left corner of the tooltip's box: centred on the point, inside the plot, clear of the point. */
export function placeTooltip({ x, y }: { x: number; y: number }, width: number) {
  return {
    left: Math.max(plot.left, Math.min(x - width / 2, plot.right - width)),
    top: plot.bottom * (y > plot.bottom / 2 ? 0.25 : 0.75),
  };
}
