import { arrayOf, objectOf, resourceFactory } from '@/core/query';
import { isJsonObject, type JsonObject } from '@/vocabulary';
import { StatsMeasure } from './measures';

/** A measure is absent or null where the area does not report it. */
export type Figures = Partial<Record<StatsMeasure, number | null>>;

export type AreaResult = {
  /** Either the code of a region, or the word "Velmora", or the word "Repatriated". */
  regionId: string;
  regionName?: string;
  /** The totals since the pandemic began, but `active` counts the people who are ill now. */
  statistics: Figures;
  /** The change on each date, oldest first, but `active` counts the people who were ill then. */
  timeSeries: { date: string; statistics: Figures }[];
  lastUpdated?: string;
};

export type DetailedStats = { results: AreaResult[] };

const isDate = (value: unknown): value is string =>
  typeof value === 'string' && !Number.isNaN(Date.parse(value));

/**
 * Marks a date and time without an offset as UTC. `Date` would read it as local time, which could
 * be another day.
 */
const inUtc = (date: string) => (/T[\d:.]+$/.test(date) ? `${date}Z` : date);

function parseFigures(raw: unknown): Figures {
  const figures: Figures = {};
  if (!isJsonObject(raw)) return figures;
  for (const measure of StatsMeasure) {
    const value = raw[measure];
    if (typeof value === 'number' || value === null) figures[measure] = value;
  }
  return figures;
}

const parseDays = arrayOf(({ date, statistics }) =>
  isDate(date) ? { date: inUtc(date), statistics: parseFigures(statistics) } : undefined,
);

function parseArea({ regionId, regionName, statistics, timeSeries, lastUpdated }: JsonObject) {
  if (typeof regionId !== 'string') return undefined;
  return {
    regionId,
    ...(typeof regionName === 'string' && { regionName }),
    statistics: parseFigures(statistics),
    timeSeries: parseDays(timeSeries) ?? [],
    ...(isDate(lastUpdated) && { lastUpdated }),
  };
}

export const detailedStatsResource = resourceFactory.makeCustomQueryDocument<DetailedStats>(
  {
    type: 'DetailedStats',
    endpoint: 'cloudApi',
    path: 'v1/ombrivo/statistics?{args.qs}',
    parseReply: objectOf((body) => {
      const results = arrayOf(parseArea)(body.results);
      return results && { results };
    }),
  },
  ['results'],
);
