import { DateTime } from 'luxon';
import { expect, test } from 'vitest';
import { completeDay, maskDay } from './typedDay';

test.each([
  { typed: '2021', masked: '2021' },
  { typed: '2021-', masked: '2021/' },
  { typed: '20210', masked: '2021/0' },
  { typed: '20210215', masked: '2021/02/15' },
  { typed: '2021/2/5', masked: '2021/2/5' },
  { typed: '٢٠٢١٠٢١٥', masked: '2021/02/15' },
  { typed: 'May', masked: '' },
])('$typed is masked as "$masked"', ({ typed, masked }) => {
  expect(maskDay(typed)).toBe(masked);
});

test.each([
  { typed: '2021/02/15', day: '2021/02/15' },
  { typed: '2021/2/5', day: '2021/02/05' },
  { typed: '2021', day: '2021/01/31' },
  { typed: '2021/13/05', day: '2021/01/31' },
  { typed: '2021/02/30', day: '2021/02/28' },
  { typed: '', day: null },
  { typed: '2022/04/10', timeRange: 'pastonly', day: '2021/04/10' },
  { typed: '2021/04/09', timeRange: 'pastonly', day: '2021/04/09' },
  { typed: '2021/04/09', timeRange: 'futureonly', day: '2021/04/10' },
  { typed: '2022/04/10', timeRange: 'futureonly', day: '2022/04/10' },
])('"$typed" over 2020/01/31 is $day ($timeRange)', ({ typed, timeRange, day }) => {
  const now = DateTime.local(2021, 4, 10, 12);
  expect(completeDay(typed, { base: DateTime.local(2020, 1, 31), timeRange, now })).toBe(day);
});
