/*
 * Checks the postal code, region code and phone validators with tables of texts. In the first two
 * tables a row names the one country that accepts its text, or undefined if neither does. The
 * expected results of both single-country validators and the combined one follow from that value,
 * so each row also checks that the other country rejects the text.
 */
import { expect, test } from 'vitest';
import {
  isValidPostalCode,
  isValidTessikPhoneNumber,
  isValidUsPostalCode,
  isValidUsProvince,
  isValidVelmoraAndUSProvince,
  isValidVelmoraPostalCode,
  isValidVelmoraProvince,
} from '../index';

// A Velmora code may have one space in the middle or none. A US code may end in a bare hyphen, but
// an extension needs all four digits.
test.each([
  { text: 'A1A 1A1', country: 'Velmora' },
  { text: 'a1a1a1', country: 'Velmora' },
  { text: 'A1A-1A1', country: undefined },
  { text: 'A1A  1A1', country: undefined },
  { text: ' A1A 1A1', country: undefined },
  { text: '12345', country: 'US' },
  { text: '12345-6789', country: 'US' },
  { text: '123456789', country: 'US' },
  { text: '12345-', country: 'US' },
  { text: '12345-678', country: undefined },
  { text: '1234567890', country: undefined },
  { text: undefined, country: undefined },
])('the only country that accepts the postal code $text is $country', ({ text, country }) => {
  expect(isValidVelmoraPostalCode(text)).toBe(country === 'Velmora');
  expect(isValidUsPostalCode(text)).toBe(country === 'US');
  expect(isValidPostalCode(text)).toBe(country !== undefined);
});

// Plain objects inherit a property named 'constructor', so a lookup that does not check for own
// keys would accept that code.
test.each([
  { code: 'ev', country: 'Velmora' },
  { code: 'EV', country: 'Velmora' },
  { code: 'NY', country: 'US' },
  { code: 'dc', country: undefined },
  { code: 'constructor', country: undefined },
  { code: undefined, country: undefined },
])('the only country that accepts the region code $code is $country', ({ code, country }) => {
  expect(isValidVelmoraProvince(code)).toBe(country === 'Velmora');
  expect(isValidUsProvince(code)).toBe(country === 'US');
  expect(isValidVelmoraAndUSProvince(code)).toBe(country !== undefined);
});

// In '1234567890' the 1 can only be the prefix, as an area code starts with 2 to 9, and the nine
// digits left are too few. '01 234 567 8901' fails because only one prefix digit is allowed.
test.each([
  { text: '1 (234) 567-8901', valid: true },
  { text: '(234)567.8901', valid: true },
  { text: '2345678901', valid: true },
  { text: '0-234-567-8901', valid: true },
  { text: '2341567890', valid: true },
  { text: '1234567890', valid: false },
  { text: '(234 567 8901', valid: false },
  { text: '01 234 567 8901', valid: false },
  { text: '+12345678901', valid: false },
  { text: undefined, valid: false },
])('isValidTessikPhoneNumber returns $valid for $text', ({ text, valid }) => {
  expect(isValidTessikPhoneNumber(text)).toBe(valid);
});
