/*
 * Checks the steps from typed text to a date: masking during typing, reading the text into the
 * form's value, and limiting it to the time range. The last table makes sure that malformed text
 * still fails checkDate after reading and limiting.
 */
import { DateTime } from 'luxon';
import { expect, test } from 'vitest';
import { checkDate } from '@/questionnaire/validators';
import { limitDay, maskDay, readTypedDay } from './typedDay';

// 20210215 becomes 2021/0215 by the first replacement and 2021/02/15 by the second. 23/07/1980
// does not begin with four digits, so neither applies.
test.each([
  { typed: '2021', masked: '2021' },
  { typed: '2021-', masked: '2021/' },
  { typed: '20210', masked: '2021/0' },
  { typed: '20210215', masked: '2021/02/15' },
  { typed: '2021/2/5', masked: '2021/2/5' },
  { typed: '٢٠٢١٠٢١٥', masked: '2021/02/15' },
  { typed: '2021//15', masked: '2021//15' },
  { typed: '23/07/1980', masked: '23/07/1980' },
  { typed: 'May', masked: '' },
])('maskDay turns $typed into $masked', ({ typed, masked }) => {
  expect(maskDay(typed)).toBe(masked);
});

const now = DateTime.local(2021, 4, 10, 12);

test.each([
  { typed: '2021/02/15', day: '2021/02/15' },
  { typed: '2021/2/5', day: '2021/02/05' },
  { typed: '', day: null },
  { typed: '2022/04/10', timeRange: 'pastonly', day: '2021/04/10' },
  { typed: '2021/04/09', timeRange: 'pastonly', day: '2021/04/09' },
  { typed: '2021/04/09', timeRange: 'futureonly', day: '2021/04/10' },
  { typed: '2022/04/10', timeRange: 'futureonly', day: '2022/04/10' },
])('the typed date $typed becomes $day (time range: $timeRange)', ({ typed, timeRange, day }) => {
  expect(limitDay(readTypedDay(typed), { timeRange, now })).toBe(day);
});

test.each([
  '2021',
  '2021/03',
  '2021//15',
  '2021/13/05',
  '2021/2/30',
  '23/07/1980',
  '20211/03/15',
  '2021/03/155',
])('the invalid date "%s" stays invalid', (typed) => {
  // 2021 is read as "2021//", which is no date, so limitDay returns it unchanged instead of
  // putting today in its place.
  expect(checkDate(limitDay(readTypedDay(typed), { timeRange: 'futureonly', now }))).toBe(false);
});
