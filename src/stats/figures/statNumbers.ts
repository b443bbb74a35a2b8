import type { AreaResult, Figures } from './detailedStatsResource';
import type { StatsMeasure } from './measures';

/** Returns a total or a chart value. Missing values and negative corrections count as 0. */
export const flooredValue = (figures: Figures, measure: StatsMeasure) =>
  Math.max(0, figures[measure] ?? 0);

/** Returns the measures that get a table row: all whose key exists, even if the value is null. */
export const reportedMeasures = <Measure extends StatsMeasure>(
  measures: readonly Measure[],
  area: AreaResult | undefined,
) => measures.filter((measure) => area?.statistics[measure] !== undefined);

function activeChange({ timeSeries }: AreaResult): number | undefined {
  const previous = timeSeries.at(-2)?.statistics.active;
  if (previous === undefined) return undefined;
  return (timeSeries.at(-1)?.statistics.active ?? 0) - (previous ?? 0);
}

/**
 * Returns the change on the last day. A fall in active cases counts as 0. Undefined if the change
 * of active cases is unknown.
 */
export function dailyChange(area: AreaResult, measure: StatsMeasure): number | undefined {
  if (measure !== 'active') return area.timeSeries.at(-1)?.statistics[measure] ?? 0;
  const change = activeChange(area);
  return change && Math.max(0, change);
}

/**
 * Returns the change on the last day. Unlike in `dailyChange`, a fall in active cases is negative,
 * and a missing value of another measure is undefined, not 0.
 */
export function legacyDailyChange(area: AreaResult, measure: StatsMeasure): number | undefined {
  const last = area.timeSeries.at(-1)?.statistics[measure];
  return measure === 'active' && last !== undefined ? activeChange(area) : (last ?? undefined);
}

export type ChartPoint = { time: number; value: number };

export const chartPoints = ({ timeSeries }: AreaResult, measure: StatsMeasure): ChartPoint[] =>
  timeSeries.map(({ date, statistics }) => ({
    time: Date.parse(date),
    value: flooredValue(statistics, measure),
  }));

/** Returns the table rows of the days that have a value. `day` is the UTC date. */
export const trendRows = ({ timeSeries }: AreaResult, measure: StatsMeasure) =>
  timeSeries
    .filter(({ statistics }) => typeof statistics[measure] === 'number')
    .map(({ date, statistics }) => ({
      day: new Date(date).toISOString().slice(0, 10),
      value: flooredValue(statistics, measure),
    }));
