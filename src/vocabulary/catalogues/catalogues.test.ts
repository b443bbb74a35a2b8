/*
 * Checks the app's real texts and the tools that process them. The English messages are read from
 * the source tree once, then compared with each other and with the French catalogue. The last
 * tests run `extractMessages` and `pseudoText` on small examples with known results.
 */
import { join } from 'node:path';
import {
  isLiteralElement,
  isPluralElement,
  isPoundElement,
  isSelectElement,
  isTagElement,
  type MessageFormatElement,
  parse,
} from '@formatjs/icu-messageformat-parser';
import { expect, test } from 'vitest';
import { extractMessages } from './extractMessages';
import { pseudoText } from './pseudoText';
import { readSourceMessages } from './readSourceMessages';
import { translationMessages } from './translationMessages';

/**
 * Two folders up is `src`, so the `file` of each message is relative to it. The exception for the
 * kit page below relies on that.
 */
const english = readSourceMessages(join(import.meta.dirname, '../..'));
/**
 * For a repeated id the map keeps the last text, so an earlier message with another text differs
 * from its own entry and is reported.
 */
const englishById = new Map(english.map(({ id, text }) => [id, text]));

/**
 * Returns the placeholders and tags of a message, such as "{name}" and "<b>", for which the caller
 * has to pass values.
 */
function callerValues(elements: MessageFormatElement[]): string[] {
  return elements.flatMap((element) => {
    // A `#` needs no value of its own, since it shows the number of the plural around it.
    if (isLiteralElement(element) || isPoundElement(element)) return [];
    if (isTagElement(element)) return [`<${element.value}>`, ...callerValues(element.children)];
    // Each branch of a plural or select can hold further placeholders, which the caller must pass
    // too.
    const inside =
      isPluralElement(element) || isSelectElement(element)
        ? Object.values(element.options).flatMap(({ value }) => callerValues(value))
        : [];
    return [`{${element.value}}`, ...inside];
  });
}

function canBeShown(text: string): boolean {
  try {
    // The result always contains the brackets that `pseudoText` adds, so only a parsing error
    // leads to `false`.
    return pseudoText(text).length > 0;
  } catch {
    return false;
  }
}

test('every message id has a single English text, which can be parsed', () => {
  expect(english.filter(({ id, text }) => text !== englishById.get(id))).toEqual([]);
  expect(english.filter(({ text }) => !canBeShown(text))).toEqual([]);
});

test('every French text belongs to a message in the code and has the same placeholders', async () => {
  const french = await translationMessages.fr?.();
  // Order and repetition don't count, because a translation may rearrange a sentence or name a
  // value in more plural branches: "{b} {a} {a}" and "{a} {b}" both give "{a} {b}".
  const valuesOf = (text: string) => [...new Set(callerValues(parse(text)))].sort();
  const faults = Object.entries(french ?? {}).flatMap(([id, text]) => {
    const original = englishById.get(id);
    if (original === undefined) return [`${id}: no such message`];
    const [expected, used] = [original, text].map((each) => valuesOf(each).join(' '));
    return used === expected ? [] : [`${id} uses "${used}" and not "${expected}"`];
  });
  expect(faults).toEqual([]);
});

test('every message has a French translation, except those of the developers’ kit page', async () => {
  const french = await translationMessages.fr?.();
  // An empty translation counts as missing.
  const untranslated = english.filter(({ id, file }) => !french?.[id] && !file.startsWith('kit'));
  expect(untranslated).toEqual([]);
});

test('extractMessages finds message descriptors in all common notations', () => {
  const source = `
    export const messages = defineMessages({
      one: { id: 'a.one', defaultMessage: 'One' },
      two: { id: 'a.two', description: 'long', defaultMessage: 'Two ' + \`and a half\` },
    });
    const other = { id: 'a.three', text: 'no message' };
    export const Hint = () => <p>{formatMessage({ id: 'a.four', defaultMessage: "It's" })}</p>;
  `;
  expect(extractMessages('a.tsx', source).map(({ id, text }) => [id, text])).toEqual([
    ['a.one', 'One'],
    ['a.two', 'Two and a half'],
    ['a.four', "It's"],
  ]);
});

// The length of each literal piece picks the look-alike. The emoji counts as two UTF-16 units, so
// "😀a" has length 3 and its "a" becomes the variant at index 3, "ã".
test.each([
  ['abc', '[!!ãƄč!!]'],
  ['{n, plural, one {a} other {ab}}', '[!!{n,plural,one{á} other{âƃ}}!!]'],
  ['Hi <b>you</b>, {name}!', '[!!Ħį <b>you</b>, {name}!!!]'],
  [
    '{count, plural,\n one {# day}\n other {# days}} left',
    '[!!{count,plural,one{# ďäŷ} other{# đåƴŝ}} ĺȅƒŧ!!]',
  ],
  ['{size, number} MB', '[!!{size, number} Mʙ!!]'],
  ['😀a', '[!!😀ã!!]'],
  [" It's é ", "[!! Įŧ'ś é !!]"],
])('the pseudo-locale shows %j as %j', (text, expected) => {
  expect(pseudoText(text)).toBe(expected);
});
