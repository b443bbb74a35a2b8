/*
 * Tests how codings are read from text, written as text, looked up in a code set and compared as
 * sets. The tables concentrate on the borders between rules, such as a text that matches loosely
 * but not exactly.
 */
import { expect, test } from 'vitest';
import {
  CODING_SYSTEM_PELL,
  CODING_SYSTEM_SNOMED,
  Coding,
  isEqualCodingSet,
  type RawCoding,
} from '../index';

test('parseSnomed and parsePell find every coding in a string, also when called again', () => {
  // The code 12 has an empty label and 13 lacks the closing bar, so neither is found.
  const text = 'has 386661006 |Fever | or 49727002|Cough|, not 12 || and not 13 |open';
  // The second pass would fail if a parser kept its position in the text between calls, as a
  // shared global pattern does with `exec`.
  for (const _call of [1, 2]) {
    expect(Coding.parseSnomed(text).map(String)).toEqual(['386661006 |Fever|', '49727002 |Cough|']);
  }
  expect(Coding.parseSnomed(text)[0]).toMatchObject({
    system: CODING_SYSTEM_SNOMED,
    version: `${CODING_SYSTEM_SNOMED}/vm-edition`,
  });
  // A dot is not a word character, so only the last part of "com.codes.fever" becomes the code.
  // Unlike the SNOMED pattern, this one accepts an empty label.
  expect(Coding.parsePell('com.codes.fever [Fever] F02[]').map(String)).toEqual([
    'fever [Fever]',
    'F02 []',
  ]);
});

test.each([
  { coding: { system: CODING_SYSTEM_PELL, code: 'F02', display: 'Fever' }, text: 'F02 [Fever]' },
  { coding: { system: 'other', code: 'F02', display: 'Fever' }, text: 'Fever' },
  { coding: { code: 'F02' }, text: 'F02' },
])('toString of the coding $coding returns $text', ({ coding, text }) => {
  expect(new Coding(coding).toString()).toBe(text);
});

// In the third row "high blood pressure" finds "hot" because it starts with "high", the first word
// of that display. The fourth row has the same text, but exactOnly turns this rule off.
test.each([
  { text: 'FEV', exactOnly: true, code: 'fev' },
  { text: 'high temperature', exactOnly: true, code: 'hot' },
  { text: 'high blood pressure', exactOnly: false, code: 'hot' },
  { text: 'high blood pressure', exactOnly: true, code: undefined },
  { text: 'hot', exactOnly: false, code: 'hot' },
  { text: 'cough', exactOnly: false, code: undefined },
])('Coding finds code $code for $text with exactOnly $exactOnly', ({ text, exactOnly, code }) => {
  const codes = [
    { code: 'hot', display: 'High temperature' },
    { code: 'fev', display: 'Fever' },
  ];
  expect(Coding.getCodingFromCodeset(text, codes, exactOnly)?.code).toBe(code);
});

const [a, b] = [{ system: 's', code: 'a' }, { code: 'b' }];
// Order and repetition do not matter, but a system that only one side has makes two codings
// differ.
test.each<{ left?: RawCoding[]; right?: RawCoding[]; equal: boolean }>([
  { left: [a, a, b], right: [b, a], equal: true },
  { left: [a], right: [{ code: 'a' }], equal: false },
  { left: [a], right: undefined, equal: false },
  { left: [], right: undefined, equal: true },
])('isEqualCodingSet returns $equal for $left and $right', ({ left, right, equal }) => {
  expect(isEqualCodingSet(left, right)).toBe(equal);
});
