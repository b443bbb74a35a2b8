/*
 * Tests the choice of the point under the pointer, the tooltip's position and the scale for zeros.
 * The series has a gap from 1 to 5 February, so that distances in days can differ or tie.
 */
import { expect, test } from 'vitest';
import { chartScales, pickPoint, placeTooltip } from './chartGeometry';

// Parses a date and time in the device's time zone.
const at = (dateTime: string) => new Date(dateTime).getTime();
const points = ['01-31', '02-01', '02-05'].map((day, value) => ({
  time: at(`2021-${day}T00:00`),
  value,
}));

// Noon on 3 February is two days from both neighbours, so the earlier wins; on 4 February it is
// three days against one. Times outside the series select its first or last point.
test.each([
  ['01-20T12:00', 0],
  ['01-31T23:00', 0],
  ['02-01T00:00', 1],
  ['02-03T12:00', 1],
  ['02-04T01:00', 2],
  ['03-01T00:00', 2],
])('a pointer on %s selects the chart point %i', (pointer, index) => {
  expect(pickPoint(points, at(`2021-${pointer}`))).toBe(points[index]);
});

test('pickPoint returns the only point of a series, and undefined for an empty one', () => {
  expect(pickPoint(points.slice(0, 1), 0)).toBe(points[0]);
  expect(pickPoint([], 0)).toBeUndefined();
});

// The box is 100 wide: 575 - 50 = 525 is cut to 580 - 100 = 480. The height 135 is exactly half of
// 270 and still counts as the upper half.
test.each([
  [
    { x: 300, y: 136 },
    { left: 250, top: 67.5 },
  ],
  [
    { x: 575, y: 135 },
    { left: 480, top: 202.5 },
  ],
  [
    { x: 70, y: 270 },
    { left: 70, top: 67.5 },
  ],
])('the tooltip for the point %j has its corner at %j', (point, corner) => {
  expect(placeTooltip(point, 100)).toEqual(corner);
});

test('the chart of a series of zeros lies on the time axis', () => {
  expect(chartScales(points.map(({ time }) => ({ time, value: 0 }))).y(0)).toBe(270);
});
