/*
 * Checks which dates `computeReminderDates` returns for a timing and a fixed current time, so the
 * results do not depend on the clock. Each row of the table gives a name, a timing, the current
 * time and the expected dates, all in 2021 and UTC.
 */
import { expect, test } from 'vitest';
import { type RawTiming, TIMING_DISABLED_REMINDER_TIMES_EXT_URL } from '@/fhir';
import { computeReminderDates } from './computeReminderDates';

/**
 * Gives five slots, at 08:00 UTC on 1 to 5 January. The end, 6 January at 08:00, is itself
 * excluded.
 */
const daily = {
  boundsPeriod: { start: '2021-01-01T08:00:00Z' },
  duration: 5,
  durationUnit: 'd',
  period: 1,
  periodUnit: 'd',
};
/**
 * In the row that uses this, the event at 03:00 with offset -05:00 is 08:00 UTC and so drops out,
 * as does the morning slot of 5 January.
 */
const notAtEight = [{ url: TIMING_DISABLED_REMINDER_TIMES_EXT_URL, valueTime: '08:00:00' }];
const utc = (time: string) => new Date(`2021-${time}Z`);

test.each<[string, RawTiming, string, string[]]>([
  ['leaves out past slots', { repeat: daily }, '01-03T09:30', ['01-04T08:00', '01-05T08:00']],
  ['includes a slot at the current time', { repeat: daily }, '01-05T08:00', ['01-05T08:00']],
  [
    'compares disabled times in UTC',
    {
      repeat: { ...daily, period: 12, periodUnit: 'H' },
      event: ['2021-01-05T03:00:00-05:00'],
      extension: notAtEight,
    },
    '01-04T09:00',
    ['01-04T20:00', '01-05T20:00'],
  ],
  [
    'includes events of the current minute, even after the last slot',
    { repeat: daily, event: ['2021-02-01T09:29:59', '2021-02-01T09:30:00', 'soon'] },
    '02-01T09:30:45',
    ['02-01T09:30'],
  ],
  [
    'adds calendar months to the start date',
    {
      repeat: {
        boundsPeriod: { start: '2021-01-31T08:00:00Z' },
        duration: 3,
        durationUnit: 'mo',
        period: 1,
        periodUnit: 'mo',
      },
    },
    '02-01T00:00',
    ['02-28T08:00', '03-31T08:00'],
  ],
  ['returns nothing for a period of zero', { repeat: { ...daily, period: 0 } }, '01-01T00:00', []],
  [
    'returns nothing for an invalid start',
    { repeat: { ...daily, boundsPeriod: { start: '?' } } },
    '01-01T00:00',
    [],
  ],
])('computeReminderDates %s', (_, timing, now, expected) => {
  expect(computeReminderDates(timing, utc(now))).toEqual(expected.map(utc));
});

test('computeReminderDates stops at 10,000 slots and throws on a negative period', () => {
  const now = utc('01-01T00:00');
  // One slot per second for five days would make 432,000.
  expect(computeReminderDates({ repeat: { ...daily, periodUnit: 's' } }, now)).toHaveLength(10_000);
  expect(() => computeReminderDates({ repeat: { ...daily, period: -1 } }, now)).toThrow('Negative');
});
