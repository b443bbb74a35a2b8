/*
 * The expected offsets, -05:00 in winter and -04:00 in summer, make these tests depend on the time
 * zone they run in.
 */
import { expect, test } from 'vitest';
import { updatesSince } from './updatesSince';

// February 2021 has 28 days, so March 31 goes back to February 28.
test.each([
  { today: new Date(2021, 2, 31, 17), since: '2021-02-28T00:00:00.000-05:00' },
  { today: new Date(2021, 0, 5), since: '2020-12-05T00:00:00.000-05:00' },
  { today: new Date(2021, 6, 1), since: '2021-06-01T00:00:00.000-04:00' },
])('updatesSince on $today returns $since', ({ today, since }) => {
  expect(updatesSince(today)).toBe(since);
});
