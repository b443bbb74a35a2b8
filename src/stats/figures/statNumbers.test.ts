/*
 * Checks how the number helpers treat missing, null and negative figures, and that the titles
 * naming a region have the expected ids and texts.
 */
import { expect, test } from 'vitest';
import type { AreaResult, Figures } from './detailedStatsResource';
import { StatsMeasure } from './measures';
import {
  chartPoints,
  dailyChange,
  legacyDailyChange,
  reportedMeasures,
  trendRows,
} from './statNumbers';
import { DAILY_CHANGE_TITLES, SUMMARY_TITLES } from './statsTitles';

/**
 * Days are given oldest first and dated from 1 March. The month's leading zero pattern allows nine
 * days at most, as a tenth would give the invalid '2021-03-010'.
 */
const areaOf = (days: Figures[], statistics: Figures = {}): AreaResult => ({
  regionId: 'VM-EV',
  statistics,
  timeSeries: days.map((figures, index) => ({
    date: `2021-03-0${index + 1}T00:00:00Z`,
    statistics: figures,
  })),
});

// The last two columns are the results of `dailyChange` and `legacyDailyChange`. From 220 to 100
// active cases the difference is -120, which the first floors to 0 and the second keeps. A null
// counts as 0 in the subtraction, but an absent figure on the previous day makes both results
// undefined.
test.each<[StatsMeasure, Figures[], number | undefined, number | undefined]>([
  ['cases', [{ cases: 9 }, { cases: 4 }], 4, 4],
  ['cases', [{ cases: -3 }], -3, -3],
  ['cases', [{ cases: 0 }], 0, 0],
  ['cases', [{ cases: null }], 0, undefined],
  ['cases', [], 0, undefined],
  ['active', [{ active: 100 }, { active: 130 }], 30, 30],
  ['active', [{ active: 220 }, { active: 100 }], 0, -120],
  ['active', [{ active: null }, { active: 7 }], 7, 7],
  ['active', [{ active: 7 }, { active: null }], 0, -7],
  ['active', [{ active: 7 }, {}], 0, undefined],
  ['active', [{}, { active: 7 }], undefined, undefined],
  ['active', [{ active: 7 }], undefined, undefined],
])(
  'the daily change of %s after %j is %s, and %s in the legacy tables',
  (measure, days, change, legacy) => {
    expect(dailyChange(areaOf(days), measure)).toBe(change);
    expect(legacyDailyChange(areaOf(days), measure)).toBe(legacy);
  },
);

test('reportedMeasures includes a measure whose value is null', () => {
  // The keys are deliberately out of order: the result must follow `StatsMeasure`, not the object.
  const area = areaOf([], { avaccine: null, deaths: 0, cases: 5 });
  expect(reportedMeasures(StatsMeasure, area)).toEqual(['cases', 'deaths', 'avaccine']);
});

test('trendRows shows a negative value as 0 and leaves out a day without a value', () => {
  const area = areaOf([{ cases: 1200 }, { cases: null }, {}, { cases: -3 }]);
  // The chart keeps a point for all four days, with 0 for the gaps, whereas the table drops 2 and
  // 3 March.
  expect(chartPoints(area, 'cases').map(({ value }) => value)).toEqual([1200, 0, 0, 0]);
  expect(trendRows(area, 'cases')).toEqual([
    { day: '2021-03-01', value: 1200 },
    { day: '2021-03-04', value: 0 },
  ]);
});

test.each([
  [SUMMARY_TITLES['VM-PC'], 'summaryInPolar', 'Summary in Polar Coast'],
  [SUMMARY_TITLES['VM-HD'], 'summaryInHaldenAndIsles', 'Summary in Halden and Isles'],
  [
    DAILY_CHANGE_TITLES.cases.VMCode,
    'dailyChangeInCasesInVelmora',
    'Daily change in total cases in Velmora',
  ],
  [
    DAILY_CHANGE_TITLES.avaccine['VM-EV'],
    'dailyChangeInVaccinesAdministeredInEstreVale',
    'Daily change in vaccines administered in Estrevale',
  ],
])('row %#: the statistics title of a region has its own id', (title, key, defaultMessage) => {
  // Translations are looked up by id, so the full id is compared along with the English text.
  expect(title).toEqual({ id: `omv.containers.stats.${key}`, defaultMessage });
});
