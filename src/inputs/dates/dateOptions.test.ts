/*
 * Pins the clock to 10 April 2021 and checks which codes the option lists offer for different time
 * ranges. The tables give the first code and the length of a list, which is enough for a run of
 * consecutive numbers, and the last test checks that a locale changes the month names.
 */
import { expect, test, vi } from 'vitest';
import { dayOptions, monthOptions, yearOptions } from './dateOptions';

const codes = (options: { code: string }[]) => options.map(({ code }) => code);

// With 2021 as the current year, "pastfuture" starts at 2021 - 50 = 1971 and its 125th year is
// 2095. An undefined range gives the same descending list as "pastonly".
test.each([
  { range: 'pastfuture', first: '1971', last: '2095' },
  { range: 'futureonly', first: '2021', last: '2145' },
  { range: 'pastonly', first: '2021', last: '1897' },
  { range: undefined, first: '2021', last: '1897' },
])('yearOptions runs from $first to $last for the range $range', ({ range, first, last }) => {
  vi.useFakeTimers({ now: new Date('2021-04-10T12:00'), toFake: ['Date'] });
  const years = codes(yearOptions(range));
  expect([years.length, years.at(0), years.at(-1)]).toEqual([125, first, last]);
  vi.useRealTimers();
});

// In the current month, "futureonly" leaves April to December, 9 months, and 10 to 30 April, 21
// days. Without a year no limit applies, even for "pastonly".
test.each([
  { year: '2021', month: '04', range: 'futureonly', months: ['04', 9], days: ['10', 21] },
  { year: '2021', month: '04', range: 'pastonly', months: ['01', 4], days: ['01', 10] },
  { year: '2021', month: '04', range: undefined, months: ['01', 12], days: ['01', 30] },
  { year: '2023', month: '02', range: 'futureonly', months: ['01', 12], days: ['01', 28] },
  { year: undefined, month: '02', range: 'pastonly', months: ['01', 12], days: ['01', 29] },
  { year: undefined, month: undefined, range: 'pastonly', months: ['01', 12], days: ['01', 31] },
])(
  'monthOptions and dayOptions respect the range $range (year $year, month $month)',
  ({ year, month, range, months, days }) => {
    vi.useFakeTimers({ now: new Date('2021-04-10T12:00'), toFake: ['Date'] });
    const offered = [monthOptions(year, range), dayOptions(month, year, range)].map(codes);
    expect(offered.map((list) => [list[0], list.length])).toEqual([months, days]);
    vi.useRealTimers();
  },
);

test('monthOptions has the month names of the locale', () => {
  expect(monthOptions(2020, undefined, 'fr')[1]).toEqual({ code: '02', display: 'févr.' });
});
