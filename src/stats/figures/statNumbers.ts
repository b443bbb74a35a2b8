import type { AreaResult, Figures } from './detailedStatsResource';
import type { StatsMeasure } from './measures';

/** A total or a chart's point: a missing value and a negative correction count as 0. */
export const flooredValue = (figures: Figures, measure: StatsMeasure) =>
  Math.max(0, figures[measure] ?? 0);

/** The measures that have a row: those whose key exists, even with null. */
export const reportedMeasures = <Measure extends StatsMeasure>(
  measures: readonly Measure[],
  area: AreaResult | undefined,
) => measures.filter((measure) => area?.statistics[measure] !== undefined);

function activeChange({ timeSeries }: AreaResult): number | undefined {
  const previous = timeSeries.at(-2)?.statistics.active;
  if (previous === undefined) return undefined;
  return (timeSeries.at(-1)?.statistics.active ?? 0) - (previous ?? 0);
}

/** A fall in active cases counts as no change. Undefined where it is not known. */
export function dailyChange(area: AreaResult, measure: StatsMeasure): number | undefined {
  if (measure !== 'active') return area.timeSeries.at(-1)?.statistics[measure] ?? 0;
  const change = activeChange(area);
  return change && Math.max(0, change);
}

/** Undefined where the last day has no value. */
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

/** The days with a value, by their UTC date. */
export const trendRows = ({ timeSeries }: AreaResult, measure: StatsMeasure) =>
  timeSeries
    .filter(({ statistics }) => typeof statistics[measure] === 'number')
    .map(({ date, statistics }) => ({
      day: new Date(date).toISOString().slice(0, 10),
      value: flooredValue(statistics, measure),
    }));
