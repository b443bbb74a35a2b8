/*
 * Checks that the sample figures agree with each other, across areas and within a region.
 */
import { expect, test } from 'vitest';
import { type AreaStatistics, shareOf, statistics } from './statistics';

/**
 * Relies on `statistics` returning the country first.
 */
const [country, ...parts] = statistics() as [AreaStatistics, ...AreaStatistics[]];

const totalCases = (areas: AreaStatistics[]) =>
  areas.reduce((total, area) => total + (area.statistics.cases ?? 0), 0);

test('the sample regions add up to the cases of the country, and so do the results of `shareOf`', () => {
  expect(totalCases(parts)).toBe(country.statistics.cases);
  // Holds despite rounding: each share is the difference of two rounded running totals, so
  // neighbours cancel out.
  expect(totalCases([0, 1, 2].map((index) => shareOf(country, index, 3)))).toBe(totalCases(parts));
});

test('in the sample statistics, every case of a region is active, recovered or dead', () => {
  for (const {
    statistics: { cases, active, recovered, deaths },
  } of parts) {
    expect(Number(active) + Number(recovered) + Number(deaths)).toBe(cases);
  }
});
