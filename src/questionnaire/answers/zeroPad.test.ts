/*
 * Checks that `unZeroPad` keeps a last zero, trailing zeros and null.
 */
import { expect, test } from 'vitest';
import { unZeroPad } from './zeroPad';

test.each([
  ['007', '7'],
  ['000', '0'],
  ['100', '100'],
  [null, null],
])('unZeroPad of %j is %j', (text, expected) => {
  expect(unZeroPad(text)).toBe(expected);
});
