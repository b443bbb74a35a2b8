/*
 * Tests the phone helpers through the folder's index. The tables cover which answers the validator
 * accepts, and how a typed number is first stored and then shown.
 */
import { expect, test } from 'vitest';
import { checkPhone, formatPhone, normalizePhone, parsePhone } from '.';

// The number followed by words fails because parsing takes the whole text and extracts nothing
// from it. The last value fails because it is not a string.
test.each([
  ['416 555 0199', true],
  ['(416) 555-0199', true],
  ['+1 416 555 0199', true],
  ['+44 20 7946 0958', true],
  ['', true],
  [null, true],
  ['555-0199', false],
  ['911', false],
  ['+1 416 555 01990', false],
  ['416 555 0199 after work', false],
  [4165550199, false],
])('checkPhone(%j) returns %s', (value, isAccepted) => {
  expect(checkPhone(value)).toBe(isAccepted);
});

test.each([
  { typed: '(416) 555-0199', stored: '+14165550199', shown: '+1 416 555 0199' },
  { typed: '+44 20 7946 0958', stored: '+442079460958', shown: '+44 20 7946 0958' },
  { typed: '416 555 0199 ext. 5', stored: '416 555 0199 ext. 5', shown: '416 555 0199 ext. 5' },
  { typed: 'ask my mother', stored: 'ask my mother', shown: 'ask my mother' },
])('the number $typed is stored as $stored and shown as $shown', ({ typed, stored, shown }) => {
  expect(normalizePhone(typed)).toBe(stored);
  // Formatting starts from the stored text, so a number kept as typed for its extension must come
  // through unchanged here too.
  expect(formatPhone(stored)).toBe(shown);
});

test('parsePhone finds the country by the country code, and returns null without one', () => {
  expect(parsePhone('+14165550199')?.country).toBe('VM');
  expect(parsePhone('+442079460958')?.country).toBe('GB');
  expect(parsePhone('416 555 0199')).toBeNull();
});
