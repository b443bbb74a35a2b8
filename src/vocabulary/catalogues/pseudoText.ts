import {
  isLiteralElement,
  isPluralElement,
  isSelectElement,
  type MessageFormatElement,
  parse,
} from '@formatjs/icu-messageformat-parser';
import { printAST } from '@formatjs/icu-messageformat-parser/printer.js';

/** The look-alikes of each letter. M, V and X have none. */
const pseudoLetterTable: Readonly<Record<string, string>> = {
  A: 'ÀÁÂÃÄÅĀĂĄǺȀȂ',
  a: 'àáâãäåāăąǻȁȃ',
  B: 'ßƁɃʙ',
  b: 'ƀƂƃƄƅɓ',
  C: 'ĆĈĊČ',
  c: 'ćĉċč',
  D: 'ĎĐƉƊ',
  d: 'ďđ',
  E: 'ĒĔĖĘĚȄȆ',
  e: 'ēĕėęěȅȇ',
  F: 'Ƒ',
  f: 'ƒ',
  G: 'ĜĞĠĢ',
  g: 'ĝğġģ',
  H: 'ĤĦ',
  h: 'ĥħ',
  I: 'ĨĪĬĮİ',
  i: 'ĩīĭįı',
  J: 'ĵ',
  j: 'Ĵ',
  K: 'ĶƘ',
  k: 'ķĸƙ',
  L: 'ĹĻĽĿŁ',
  l: 'ĺļľŀł',
  N: 'ŃŅŇŊƝ',
  n: 'ńņňŉŋƞ',
  O: 'ŌŎŐƠ',
  o: 'ōŏőơ',
  P: 'Ƥ',
  p: 'ƥƿ',
  Q: 'ǪǬ',
  q: 'ǫǭɋ',
  R: 'ŔŖŘƦ',
  r: 'ŕŗř',
  S: 'ŚŜŞŠ',
  s: 'śŝşš',
  T: 'ŢŤŦ',
  t: 'ţťŧ',
  U: 'ŨŪŬŮŰŲ',
  u: 'ũūŭůűų',
  W: 'Ŵ',
  w: 'ŵ',
  Y: 'ŶŸƳȲɎ',
  y: 'ŷƴȳɏ',
  Z: 'ŹŻŽƵ',
  z: 'źżžƶ',
};

/** The length of the text chooses the look-alike, so equal texts stay equal. */
const disguise = (text: string) =>
  text.replace(/[a-z]/gi, (letter) => {
    const variants = pseudoLetterTable[letter] ?? letter;
    return variants.charAt(text.length % variants.length);
  });

function disguiseElement(element: MessageFormatElement): MessageFormatElement {
  if (isLiteralElement(element)) {
    const value = disguise(element.value);
    return { ...element, value, rawValue: value };
  }
  if (isPluralElement(element) || isSelectElement(element)) {
    const options = Object.entries(element.options).map(([selector, option]) => [
      selector,
      { ...option, value: option.value.map(disguiseElement) },
    ]);
    return { ...element, options: Object.fromEntries(options) };
  }
  // Text inside a markup tag, such as `<b>`, stays in English.
  return element;
}

/** Replaces the letters of an English message by look-alikes. Placeholders still work. */
export function pseudoText(message: string): string {
  return `[!!${printAST(parse(message).map(disguiseElement))}!!]`;
}
