/*
 * Pairs lists of colours with lists of minimums to form the ranges of the map legends, finds the
 * range that contains a value and writes a range as text. A colour and its minimum share a
 * position, and each upper end is derived from the entry before, so the lists must run from
 * highest to lowest. The ranges are built once, when the module loads.
 */
import type { IntlShape } from 'react-intl';
import type { LegacyStatsMeasure, StatsMeasure } from '../figures/measures';
import { statsMessages } from '../figures/statsMessages';

/** A range of values and its colour. `min` and `max` are inclusive. */
export type LegendBin = { colour: string; min: number; max: number };

const grey = '#d3d3d3';

/** ColorBrewer's sequential schemes of six classes, darkest first, and grey for zero. */
export const MEASURE_COLOUR_RAMPS: Record<StatsMeasure, readonly string[]> = {
  cases: ['#08519c', '#3182bd', '#6baed6', '#9ecae1', '#c6dbef', '#eff3ff', grey],
  active: ['#a50f15', '#de2d26', '#fb6a4a', '#fc9272', '#fcbba1', '#fee5d9', grey],
  recovered: ['#006d2c', '#31a354', '#74c476', '#a1d99b', '#c7e9c0', '#edf8e9', grey],
  deaths: ['#980043', '#dd1c77', '#df65b0', '#c994c7', '#d4b9da', '#f1eef6', grey],
  tested: ['#54278f', '#756bb1', '#9e9ac8', '#bcbddc', '#dadaeb', '#f2f0f7', grey],
  avaccine: ['#a63603', '#e6550d', '#fd8d3c', '#fdae6b', '#fdd0a2', '#feedde', grey],
};

/**
 * Each list of minimums used with these colours needs five entries, since a missing one would
 * count as 0.
 */
export const LEGACY_MAP_COLOURS = ['#08519c', '#6bafd6', '#bdd7e7', '#eff3ff', '#dcdfe6'];

/** Builds the ranges from the highest down. Each ends just below the minimum of the one before. */
const toBins = (colours: readonly string[], minimums: readonly number[]): LegendBin[] =>
  colours.map((colour, index) => ({
    colour,
    min: minimums[index] ?? 0,
    max: (minimums[index - 1] ?? Infinity) - 1,
  }));

/**
 * The ranges become 100001 to Infinity, 20001 to 100000, 4001 to 20000 and so on, down to 1 to 500
 * and 0 to 0.
 */
const caseMinimums = [100_001, 20_001, 4001, 1001, 501, 1, 0];

export const MAP_LEGEND_BINS: Record<StatsMeasure, readonly LegendBin[]> = {
  cases: toBins(MEASURE_COLOUR_RAMPS.cases, caseMinimums),
  active: toBins(MEASURE_COLOUR_RAMPS.active, [10_001, 5001, 1001, 501, 101, 1, 0]),
  recovered: toBins(MEASURE_COLOUR_RAMPS.recovered, caseMinimums),
  deaths: toBins(MEASURE_COLOUR_RAMPS.deaths, [5001, 2501, 1001, 501, 101, 1, 0]),
  tested: toBins(
    MEASURE_COLOUR_RAMPS.tested,
    [5_000_001, 1_000_001, 500_001, 100_001, 10_001, 1, 0],
  ),
  avaccine: toBins(MEASURE_COLOUR_RAMPS.avaccine, [500_001, 100_001, 50_001, 10_001, 1001, 1, 0]),
};

const smallLegacyBins = toBins(LEGACY_MAP_COLOURS, [10_000, 1000, 100, 1, 0]);

/**
 * The last range of tested is 1 to 999, so a value of 0 has no bin there, unlike in the other
 * measures.
 */
export const LEGACY_MAP_BINS: Record<LegacyStatsMeasure, readonly LegendBin[]> = {
  cases: toBins(LEGACY_MAP_COLOURS, [50_000, 10_000, 1000, 1, 0]),
  active: smallLegacyBins,
  recovered: smallLegacyBins,
  deaths: smallLegacyBins,
  tested: toBins(LEGACY_MAP_COLOURS, [500_000, 100_000, 10_000, 1000, 1]),
};

export function findLegendBin(bins: readonly LegendBin[], value: number | null | undefined) {
  // Zero passes this check and can have a bin of its own, whereas null and undefined mean that
  // there is no figure.
  if (typeof value !== 'number') return undefined;
  return bins.find(({ min, max }) => min <= value && value <= max);
}

/**
 * The parameters are those of an array's map callback, so the function can be passed to map
 * directly.
 */
export function plainRangeText({ min, max }: LegendBin, index: number, bins: readonly LegendBin[]) {
  // The first range has no upper end, so a minimum of 100001 is written as ' > 100000'.
  if (index === 0) return ` > ${min - 1}`;
  return index === bins.length - 1 ? `${min}` : `${min} - ${max}`;
}

/**
 * Goes by the bounds, not by the position: 0 to 0 gives a single number, 50000 to Infinity the
 * text for an open range, and 1000 to 9999 both ends, formatted for the locale.
 */
export function translatedRangeText({ min, max }: LegendBin, intl: IntlShape): string {
  const numberMin = intl.formatNumber(min);
  if (max === min) return numberMin;
  if (max === Infinity) return intl.formatMessage(statsMessages.rangeAndHigher, { numberMin });
  return intl.formatMessage(statsMessages.range, { numberMin, numberMax: intl.formatNumber(max) });
}
