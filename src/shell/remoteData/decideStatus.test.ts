/*
 * Checks `decideStatus` against a table of restores. A row gives the device's status, its own
 * check-ins, the server's reports and the server's tags, with whole hours in place of dates. The
 * callback derives dates and references from the hours, so that equal hours mean the same
 * check-in, and runs the function as if it were noon. The groups of rows follow the order of the
 * rules: lost red reports, the device's own newer check-ins, the sources of red, and the
 * conditions for green.
 */
import { expect, test } from 'vitest';
import { TrelvoWorkStatusCode } from '@/vocabulary';
import { decideStatus, type Status } from './decideStatus';

const { red, green } = TrelvoWorkStatusCode;
/**
 * Two-digit hours keep the order of the strings equal to the order in time, which `decideStatus`
 * relies on when it compares dates with `<=` and `>`.
 */
const at = (hour: number) => `2021-03-05T${String(hour).padStart(2, '0')}:00:00.000Z`;

/** A status tag and the hour of its check-in. `decideStatus` is called for 12 o'clock. */
type Given = [tag?: Status['tag'], hour?: number];

type Row = {
  name: string;
  /**
   * Left out, the device has neither a tag nor a date. A tag without an hour is a status of
   * unknown age, which a reported green check-in can't clear.
   */
  current?: Given;
  /** The hours of the device's own check-ins. */
  own?: number[];
  /** The hour of the device's last check-in, if it was red. */
  ownRed?: number;
  /** Check-ins on the server. One with the hour of an own check-in is the same check-in. */
  reported?: [tags: string[] | undefined, hour: number][];
  /**
   * Left out, the tags could not be fetched, and then no report can turn the device green. That
   * differs from `['everyone']`, which was fetched but holds no status, and does allow green.
   */
  server?: string[];
  /**
   * An empty array expects an unknown status, and a tag alone expects a status without a date.
   */
  expected: Given;
};

// Two reports for a new device show how future dates work. With green at 13 and red at 11, the
// green one is past noon and therefore uncertain, so the newest certain one is red and the result
// is red at 11. With green at 13 and green at 11 there is no red to protect, so the newest report
// counts and the result is green at 13. A red report dated 13 is accepted as it stands, since only
// green ones need a plausible date.
test.each<Row>([
  // Only a new check-in on the device clears a red one whose report was lost. After a sign-out and
  // a new sign-in, the device knows no other check-ins of its own.
  {
    name: 'a red check-in whose report was lost, and an older green one',
    current: [red, 10],
    ownRed: 10,
    reported: [[[green], 9]],
    server: [green],
    expected: [red, 10],
  },
  {
    name: 'a red check-in whose report was lost, and a later green one on another device',
    current: [red, 10],
    ownRed: 10,
    reported: [[[green], 11]],
    server: [green],
    expected: [red, 10],
  },
  {
    name: 'a red check-in whose report was lost, and a green one with a future date',
    current: [red, 10],
    own: [9, 10],
    ownRed: 10,
    reported: [[[green], 13]],
    server: [green],
    expected: [red, 10],
  },
  {
    name: 'a red check-in whose report was lost, a later red and then a green one elsewhere',
    current: [red, 10],
    ownRed: 9,
    reported: [
      [[red], 10],
      [[green], 11],
    ],
    server: [green],
    expected: [red, 10],
  },
  {
    name: 'a red check-in whose report was lost, on a device that lost its status',
    ownRed: 10,
    reported: [[[green], 11]],
    server: [green],
    expected: [red, 10],
  },
  {
    name: 'a green check-in on the device after the red one whose report was lost',
    current: [green, 11],
    own: [10, 11],
    reported: [[[green], 9]],
    server: [green],
    expected: [green, 11],
  },
  {
    name: 'a reported red check-in, and a later green one on another device',
    current: [red, 10],
    ownRed: 10,
    reported: [
      [[red], 10],
      [[green], 11],
    ],
    server: [green],
    expected: [green, 11],
  },
  {
    name: 'a reported red check-in, and an older green one',
    current: [red, 10],
    ownRed: 10,
    reported: [
      [[green], 9],
      [[red], 10],
    ],
    server: [green],
    expected: [red, 10],
  },

  // The device's own check-in stays when it is newer than every reported one.
  {
    name: 'a red check-in on this device that was not reported',
    current: [red, 11],
    own: [11],
    reported: [[[green], 10]],
    server: [green],
    expected: [red, 11],
  },
  {
    name: 'a green check-in on this device that was not reported',
    current: [green, 12],
    own: [12],
    reported: [[[red], 11]],
    server: [red],
    expected: [green, 12],
  },
  {
    name: 'a reported green check-in on this device, and a red tag on the server',
    current: [green, 11],
    own: [11],
    reported: [[[green], 11]],
    server: [red],
    expected: [red, 11],
  },
  {
    name: 'a green check-in on this device with a future date',
    current: [green, 13],
    own: [13],
    reported: [[[red], 11]],
    expected: [red, 11],
  },
  {
    name: 'a red check-in on this device with a future date',
    current: [red, 13],
    own: [13],
    reported: [[[green], 11]],
    server: [green],
    expected: [red, 13],
  },

  // A red status may come from the device, a reported check-in or the server's tags.
  {
    name: 'a reported red check-in while the tags of the server are unknown',
    current: [green, 10],
    own: [10],
    reported: [[[red], 11]],
    expected: [red, 11],
  },
  {
    name: 'a reported red check-in with a future date',
    current: [green, 10],
    reported: [
      [[green], 10],
      [[red], 13],
    ],
    server: [green],
    expected: [red, 13],
  },
  {
    name: 'a reported red check-in that is older than a green one',
    reported: [
      [[red], 10],
      [[green], 11],
    ],
    server: [green],
    expected: [green, 11],
  },
  {
    name: 'a red tag on the server only, for a new device',
    reported: [[[green], 10]],
    server: [red],
    expected: [red, 10],
  },
  {
    name: 'a red tag on the server, for a device that is red already',
    current: [red, 9],
    reported: [[[green], 10]],
    server: [red],
    expected: [red, 9],
  },
  {
    name: 'a red tag on the server, for a device with a green check-in in the future',
    current: [green, 13],
    own: [13],
    reported: [[[green], 10]],
    server: [red],
    expected: [red, 13],
  },
  { name: 'a red tag on the server without any check-in', server: [red], expected: [red] },
  {
    name: 'a reported check-in without tags, and a red tag on the server',
    current: [red, 9],
    reported: [[undefined, 10]],
    server: [red, green],
    expected: [red, 10],
  },

  // The device turns green only if the server's tags could be fetched. If the device is red, the
  // green check-in must also be newer than the red status.
  {
    name: 'a reported green check-in, for a new device',
    reported: [[[green], 11]],
    server: ['everyone'],
    expected: [green, 11],
  },
  {
    name: 'a reported green check-in while the tags of the server are unknown',
    reported: [[[green], 11]],
    expected: [],
  },
  {
    name: 'a reported check-in without tags, and a green tag on the server',
    reported: [[undefined, 11]],
    server: [green],
    expected: [green, 11],
  },
  {
    name: 'a reported green check-in that is newer than the red status of the device',
    current: [red, 10],
    reported: [[[green], 11]],
    server: [green],
    expected: [green, 11],
  },
  {
    name: 'a reported green check-in that is as old as the red status of the device',
    current: [red, 11],
    reported: [[[green], 11]],
    server: [green],
    expected: [red, 11],
  },
  {
    name: 'a reported green check-in, and a red status of the device without a date',
    current: [red],
    reported: [[[green], 11]],
    server: [green],
    expected: [red],
  },
  {
    name: 'a reported green check-in with a future date, and a red status of the device',
    current: [red, 11],
    own: [11],
    reported: [[[green], 13]],
    server: [green],
    expected: [red, 11],
  },
  {
    name: 'a green check-in with a future date and an older red one, for a new device',
    reported: [
      [[green], 13],
      [[red], 11],
    ],
    server: ['everyone'],
    expected: [red, 11],
  },
  {
    name: 'a green check-in with a future date and an older green one, for a new device',
    reported: [
      [[green], 13],
      [[green], 11],
    ],
    server: ['everyone'],
    expected: [green, 13],
  },
  {
    name: 'a green check-in on this device before the red one, but with a later date',
    current: [red, 10],
    own: [11, 10],
    reported: [[[green], 11]],
    server: [green],
    expected: [red, 10],
  },

  // A green tag on the server alone does not change the device's status.
  { name: 'a green tag on the server without any check-in', server: [green], expected: [] },
  {
    name: 'a newest check-in whose tags contain no status',
    current: [green, 10],
    reported: [
      [[red], 9],
      [[], 11],
    ],
    server: [green],
    expected: [green, 10],
  },
])(
  'decideStatus returns $expected for $name',
  ({ current = [], own = [], ownRed, reported = [], server, expected }) => {
    // The reference depends on the hour only: with `own: [11]`, a report at 11 becomes `own-11`
    // and one at 10 becomes `other-10`. The hour of `ownRed` counts as own too, even if the row
    // doesn't repeat it in `own`. If `ownRed` is undefined it matches no hour.
    const checkIn = (hour: number) => ({
      responseReference: `QuestionnaireResponse/${[...own, ownRed].includes(hour) ? 'own' : 'other'}-${hour}`,
      date: at(hour),
    });
    // A missing hour stays undefined instead of becoming an invalid date. Hour 0 would come out as
    // the number 0, so rows have to use hours from 1 on.
    const toStatus = ([tag, hour]: Given): Status => ({ tag, date: hour && at(hour) }) as Status;
    // `reportedReferences` is built from the same hours as `reported`, so the report of a red
    // check-in counts as lost exactly when its hour is absent from `reported`. For example,
    // `ownRed: 9` with reports at 10 and 11 leaves `own-9` unreported. The dates alone would give
    // green at 11, but the lost red check-in keeps the current red status of 10.
    const status = decideStatus({
      now: at(12),
      current: toStatus(current),
      own: own.map(checkIn),
      ownRed: ownRed ? checkIn(ownRed) : undefined,
      reported: reported.map(([audience, hour]) => ({ ...checkIn(hour), audience })),
      reportedReferences: reported.map(([, hour]) => checkIn(hour).responseReference),
      serverAudience: server,
    });
    // `toEqual` ignores properties that are undefined, so a status without a date matches whether
    // the function omits `date` or sets it to undefined.
    expect(status).toEqual(toStatus(expected));
  },
);
