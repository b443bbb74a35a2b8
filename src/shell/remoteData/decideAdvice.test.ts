/*
 * Checks `decideAdvice` row by row against a table. Each row describes the device's advice, its
 * own checks and the server's reports as tags with an hour of one day, and the callback turns
 * these into dated facts with matching references. The function then runs as if it were noon, and
 * its result is compared with the expected tags and hour.
 */
import { expect, test } from 'vitest';
import { decideAdvice } from './decideAdvice';

/**
 * The padding matters because `decideAdvice` compares dates as strings. Hour 9 becomes `T09`,
 * which sorts before `T10`, whereas `T9` would sort after it.
 */
const at = (hour: number) => `2021-03-05T${String(hour).padStart(2, '0')}:00:00.000Z`;

/** The tags that a self-assessment gave, and its hour. `decideAdvice` is called for 12 o'clock. */
type Check = [tags: string[] | undefined, hour: number];

type Row = {
  name: string;
  /**
   * Without an hour the device holds tags of unknown date. Leaving the field out means no tags and
   * no date, as on a new device.
   */
  current?: [tags: string[], hour?: number];
  /**
   * Undefined tags stand for a stored check that lacks them, so the function has to fall back on
   * the report with the same reference, and then on the current tags.
   */
  own?: Check[];
  /** Self-assessments on the server. One with the hour of an own one is the same. */
  reported?: Check[];
  expected?: Check;
};

// The own check that matches the current date decides how strict the function is. With own checks
// at 10 and 11 and current advice from 10, the report of 11 is dropped because its reference is
// the device's own. Without any own check, even a report dated 13 is accepted and beats the one of
// 11.
test.each<Row>([
  {
    name: 'an older one on another device',
    current: [['test'], 10],
    own: [[['test'], 10]],
    reported: [
      [['well'], 9],
      [['test'], 10],
    ],
    expected: [['test'], 10],
  },
  {
    name: 'a newer one on another device',
    current: [['well'], 10],
    own: [[['well'], 10]],
    reported: [
      [['test'], 11],
      [['well'], 10],
    ],
    expected: [['test'], 11],
  },
  {
    name: 'a newer one on another device that could not be scored',
    current: [['well'], 10],
    own: [[['well'], 10]],
    reported: [[[], 11]],
    expected: [[], 11],
  },
  {
    name: 'a newer report without tags',
    current: [['test'], 10],
    own: [[['test'], 10]],
    reported: [[undefined, 11]],
    expected: [['test'], 10],
  },
  {
    name: 'reports only, for a new device',
    reported: [
      [['well'], 10],
      [['test'], 11],
    ],
    expected: [['test'], 11],
  },
  {
    name: 'advice from another device whose report is gone',
    current: [['test'], 10],
    reported: [[['well'], 9]],
    expected: [['test'], 10],
  },
  { name: 'none at all', current: [['test']], expected: undefined },

  // Wrong clocks
  {
    name: 'one on another device with a future date',
    current: [['test'], 10],
    own: [[['test'], 10]],
    reported: [[['well'], 13]],
    expected: [['test'], 10],
  },
  {
    name: 'one with a future date, for a new device',
    reported: [
      [['test'], 13],
      [['well'], 11],
    ],
    expected: [['test'], 13],
  },
  {
    name: 'an earlier one on this device that has a later date',
    current: [['test'], 10],
    own: [
      [['test'], 10],
      [['well'], 11],
    ],
    reported: [
      [['test'], 10],
      [['well'], 11],
    ],
    expected: [['test'], 10],
  },

  // State that earlier versions stored
  {
    name: 'one on this device whose tags were replaced',
    current: [['well'], 10],
    own: [[['test'], 10]],
    expected: [['test'], 10],
  },
  {
    name: 'one on this device that was stored without its tags',
    current: [['well'], 10],
    own: [[undefined, 10]],
    reported: [[['test'], 10]],
    expected: [['test'], 10],
  },
  {
    name: 'one on this device that was neither stored with its tags nor reported',
    current: [['test'], 10],
    own: [[undefined, 10]],
    expected: [['test'], 10],
  },
])(
  'decideAdvice returns $expected for $name',
  ({ current: [tags, hour] = [[], undefined], own = [], reported = [], expected }) => {
    // The hour alone decides the reference, so a report at 10 gets `own-10` if the row has an own
    // check at 10, and `other-10` if not. A row therefore can't hold an own and a foreign check of
    // the same hour.
    const check = (time: number) => ({
      responseReference: `${own.some(([, ownTime]) => ownTime === time) ? 'own' : 'other'}-${time}`,
      date: at(time),
    });
    const advice = decideAdvice({
      now: at(12),
      current: { tags, date: hour === undefined ? undefined : at(hour) },
      own: own.map(([given, time]) => ({ ...check(time), tags: given })),
      reported: reported.map(([audience, time]) => ({ ...check(time), audience })),
    });
    expect(advice).toEqual(expected && { tags: expected[0], date: at(expected[1]) });
  },
);
