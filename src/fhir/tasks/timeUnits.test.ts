/*
 * Pins down how quantities with FHIR time units become luxon durations and how those durations act
 * on dates. The tables cover the edges: odd letter case, month ends, negative or absent values,
 * and a clock time that daylight saving skips. Expected dates are compared as text, so a failure
 * shows the calendar day or clock time that came out.
 */
import { DateTime } from 'luxon';
import { expect, test } from 'vitest';
import {
  calculateRelativeDate,
  compareDuration,
  convertFhirDurationToMoment,
  convertFhirTimeUnitToMoment,
  convertMomentTimeUnitToFhir,
  nextOccurrenceOfTime,
} from '../index';

test('time units are converted in any letter case, and an unknown one throws', () => {
  expect(convertFhirTimeUnitToMoment('MIN')).toBe('minutes');
  expect(convertMomentTimeUnitToFhir('Years')).toBe('a');
  expect(convertFhirTimeUnitToMoment(undefined)).toBeUndefined();
  // A year is `a` in FHIR, so `y` matches nothing, and the message quotes the unit as the caller
  // spelled it.
  expect(() => convertFhirTimeUnitToMoment('Y')).toThrow('Unknown unit of time Y');
  expect(() => convertMomentTimeUnitToFhir('Eons')).toThrow('Unknown unit of time Eons');
});

// 31 January plus one month would be 31 February, which luxon clamps to the 28th. The row without
// a value moves the date by zero days.
test.each([
  { from: '2021-01-31', duration: { value: 1, unit: 'mo' }, to: '2021-02-28' },
  { from: '2021-01-31', duration: { value: 2, unit: 'wk' }, to: '2021-02-14' },
  { from: '2021-01-31', duration: { value: -1, unit: 'd' }, to: '2021-01-30' },
  { from: '2021-01-31', duration: { unit: 'd' }, to: '2021-01-31' },
])('calculateRelativeDate moves $from by $duration to $to', ({ from, duration, to }) => {
  const date = DateTime.fromISO(from);
  expect(calculateRelativeDate(date, duration).toISODate()).toBe(to);
  // Luxon dates are immutable, so the input must still show its old day.
  expect(date.toISODate()).toBe(from);
});

test('convertFhirDurationToMoment uses the code of a duration rather than its unit', () => {
  // Looking up `hours` would throw, since it is no FHIR code, so this passes only if `code` wins.
  const duration = convertFhirDurationToMoment({ value: 3, code: 'h', unit: 'hours' });
  expect(duration.as('minutes')).toBe(180);
});

test('compareDuration sorts durations by length, and those without a value last', () => {
  const durations = [
    { unit: 'd' },
    { value: 1, unit: 'a' },
    { value: 31, unit: 'd' },
    { value: 12, unit: 'mo' },
    { value: 1, unit: 'mo' },
    { value: 29, unit: 'd' },
  ];
  // A month counts as about 30.44 days, which puts it between 29 and 31 days. One year and twelve
  // months tie, and the stable sort keeps their input order.
  expect(durations.sort(compareDuration).map(({ value, unit }) => `${value} ${unit}`)).toEqual([
    '29 d',
    '1 mo',
    '31 d',
    '1 a',
    '12 mo',
    'undefined d',
  ]);
});

test.each([
  { name: 'later today', from: '2021-05-03T09:00', time: '2020-01-01T09:30', next: '05-03T09:30' },
  { name: 'now', from: '2021-05-03T09:30', time: '2020-01-01T09:30', next: '05-03T09:30' },
  { name: 'tomorrow', from: '2021-05-03T10:00', time: '2020-01-01T09:30', next: '05-04T09:30' },
  // On 14 March, daylight saving time skips the hour from 02:00 to 03:00.
  { name: 'after a gap', from: '2021-03-14T08:00', time: '2020-01-01T02:30', next: '03-15T02:30' },
])('nextOccurrenceOfTime finds a time that comes $name', ({ from, time, next }) => {
  const zone = 'America/Toronto';
  // The start is passed in UTC to prove that the search runs in the zone of the time of day.
  const occurrence = nextOccurrenceOfTime(
    DateTime.fromISO(from, { zone }).toUTC(),
    DateTime.fromISO(time, { zone }),
  );
  expect(occurrence.toFormat("MM-dd'T'HH:mm")).toBe(next);
});
