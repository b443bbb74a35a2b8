/*
 * Compares colours and legend texts with values written out by hand, so a changed minimum of a
 * measure tested here makes a test fail.
 */
import { createIntl } from 'react-intl';
import { expect, test } from 'vitest';
import {
  findLegendBin,
  LEGACY_MAP_BINS,
  MAP_LEGEND_BINS,
  plainRangeText,
  translatedRangeText,
} from './legendBins';

// 500.5 falls between the bin that ends at 500 and the one that starts at 501, so it has no
// colour.
test.each([
  [100_001, '#08519c'],
  [100_000, '#3182bd'],
  [1, '#eff3ff'],
  [0, '#d3d3d3'],
  [500.5, undefined],
  [-1, undefined],
  [null, undefined],
])('the map colour for %s total cases is %s', (value, colour) => {
  expect(findLegendBin(MAP_LEGEND_BINS.cases, value)?.colour).toBe(colour);
});

test('the legend lists its ranges from the highest down to zero', () => {
  expect(MAP_LEGEND_BINS.cases.map(plainRangeText).join('|')).toBe(
    ' > 100000|20001 - 100000|4001 - 20000|1001 - 4000|501 - 1000|1 - 500|0',
  );
});

// The list for tested has no row for 0, because its lowest minimum is 1.
test.each([
  ['cases', '50,000 and higher|10,000 to 49,999|1,000 to 9,999|1 to 999|0'],
  ['tested', '500,000 and higher|100,000 to 499,999|10,000 to 99,999|1,000 to 9,999|1 to 999'],
] as const)('the legacy legend of %s lists the ranges %s', (measure, rows) => {
  const intl = createIntl({ locale: 'en' });
  expect(LEGACY_MAP_BINS[measure].map((bin) => translatedRangeText(bin, intl)).join('|')).toBe(
    rows,
  );
});
