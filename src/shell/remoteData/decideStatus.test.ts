import { expect, test } from 'vitest';
import { TrelvoWorkStatusCode } from '@/vocabulary';
import { decideStatus, type Status } from './decideStatus';

const { red, green } = TrelvoWorkStatusCode;
const at = (hour: number) => `2021-03-05T${String(hour).padStart(2, '0')}:00:00.000Z`;

/** A tag, and the hour of the check-in that gave it. It is noon now. */
type Given = [tag?: Status['tag'], hour?: number];

type Row = {
  name: string;
  current?: Given;
  /** The hours of the device's own check-ins. */
  own?: number[];
  /** One at an hour of the device's own is the same check-in. */
  reported?: [tags: string[] | undefined, hour: number][];
  server?: string[];
  expected: Given;
};

test.each<Row>([
  // The device's own check-in stays when it is newer than every reported one.
  {
    name: 'an own red that was not reported',
    current: [red, 11],
    own: [11],
    reported: [[[green], 10]],
    server: [green],
    expected: [red, 11],
  },
  {
    name: 'an own green that was not reported',
    current: [green, 12],
    own: [12],
    reported: [[[red], 11]],
    server: [red],
    expected: [green, 12],
  },
  {
    name: 'an own green that was reported, while the server has a red',
    current: [green, 11],
    own: [11],
    reported: [[[green], 11]],
    server: [red],
    expected: [red, 11],
  },
  {
    name: 'an own green dated in the future',
    current: [green, 13],
    own: [13],
    reported: [[[red], 11]],
    expected: [red, 11],
  },
  {
    name: 'an own red dated in the future',
    current: [red, 13],
    own: [13],
    reported: [[[green], 11]],
    server: [green],
    expected: [red, 13],
  },

  // A red counts wherever it is known from.
  {
    name: 'a reported red without an answer from the server',
    current: [green, 10],
    own: [10],
    reported: [[[red], 11]],
    expected: [red, 11],
  },
  {
    name: 'a reported red dated in the future',
    current: [green, 10],
    reported: [
      [[green], 10],
      [[red], 13],
    ],
    server: [green],
    expected: [red, 13],
  },
  {
    name: 'an older reported red',
    reported: [
      [[red], 10],
      [[green], 11],
    ],
    server: [green],
    expected: [green, 11],
  },
  {
    name: 'a red that only the server has, on a new device',
    reported: [[[green], 10]],
    server: [red],
    expected: [red, 10],
  },
  {
    name: 'a red that only the server has, on a device with a red',
    current: [red, 9],
    reported: [[[green], 10]],
    server: [red],
    expected: [red, 9],
  },
  {
    name: 'a red that only the server has, after an own green from a wrong clock',
    current: [green, 13],
    own: [13],
    reported: [[[green], 10]],
    server: [red],
    expected: [red, 13],
  },
  { name: 'a red of the server without any check-in', server: [red], expected: [red] },
  {
    name: 'a check-in without tags, and the server has a red',
    current: [red, 9],
    reported: [[undefined, 10]],
    server: [red, green],
    expected: [red, 10],
  },

  // A green needs the server's answer, and must be newer than a red on the device.
  {
    name: 'a reported green, on a new device',
    reported: [[[green], 11]],
    server: ['everyone'],
    expected: [green, 11],
  },
  {
    name: 'a reported green without an answer from the server',
    reported: [[[green], 11]],
    expected: [],
  },
  {
    name: 'a check-in without tags, and the server has a green',
    reported: [[undefined, 11]],
    server: [green],
    expected: [green, 11],
  },
  {
    name: 'a green newer than the red on the device',
    current: [red, 10],
    reported: [[[green], 11]],
    server: [green],
    expected: [green, 11],
  },
  {
    name: 'a green as old as the red on the device',
    current: [red, 11],
    reported: [[[green], 11]],
    server: [green],
    expected: [red, 11],
  },
  {
    name: 'a green, and a red without a date on the device',
    current: [red],
    reported: [[[green], 11]],
    server: [green],
    expected: [red],
  },
  {
    name: 'a green dated in the future, and an older red on the device',
    current: [red, 11],
    own: [11],
    reported: [[[green], 13]],
    server: [green],
    expected: [red, 11],
  },
  {
    name: 'a green dated in the future, reported with an older red, on a new device',
    reported: [
      [[green], 13],
      [[red], 11],
    ],
    server: ['everyone'],
    expected: [red, 11],
  },
  {
    name: 'a green dated in the future, reported with an older green, on a new device',
    reported: [
      [[green], 13],
      [[green], 11],
    ],
    server: ['everyone'],
    expected: [green, 13],
  },
  {
    name: 'an own green from a wrong clock, made before the own red',
    current: [red, 10],
    own: [11, 10],
    reported: [[[green], 11]],
    server: [green],
    expected: [red, 10],
  },

  // Otherwise the device keeps what it has.
  { name: 'a green of the server without any check-in', server: [green], expected: [] },
  {
    name: 'a newest check-in that could not be judged',
    current: [green, 10],
    reported: [
      [[red], 9],
      [[], 11],
    ],
    server: [green],
    expected: [green, 10],
  },
])('$name: $expected', ({ current = [], own = [], reported = [], server, expected }) => {
  const checkIn = (hour: number) => ({
    responseReference: `QuestionnaireResponse/${own.includes(hour) ? 'own' : 'other'}-${hour}`,
    date: at(hour),
  });
  const toStatus = ([tag, hour]: Given): Status => ({ tag, date: hour && at(hour) }) as Status;
  const status = decideStatus({
    now: at(12),
    current: toStatus(current),
    own: own.map(checkIn),
    reported: reported.map(([audience, hour]) => ({ ...checkIn(hour), audience })),
    serverAudience: server,
  });
  expect(status).toEqual(toStatus(expected));
});
