/*
 * Models a person's name and offers static helpers that choose, show and compare names in raw
 * form. The helpers that take a list first pick one entry with `findName` and then build their
 * text from it, so they share its rule for a missing `use`. None of the helpers changes the raw
 * names it is given. The small functions at the end treat null, undefined and empty text alike,
 * which lets the helpers accept incomplete names.
 */
import { alwaysArray } from '../base/alwaysArray';
import type { RawHumanName } from '../base/raw';

export const NameUse = {
  usual: 'usual',
  official: 'official',
  temp: 'temp',
  nickname: 'nickname',
  anonymous: 'anonymous',
  old: 'old',
  maiden: 'maiden',
} as const;
/**
 * The type is made from the keys, so each key must stay equal to its value.
 */
export type NameUse = keyof typeof NameUse;

type Maybe<T> = T | null | undefined;
type Names = Maybe<readonly RawHumanName[]>;
type Texts = Maybe<readonly Maybe<string>[]>;
type Choice = { use?: string; getDefault?: boolean };

export class HumanName {
  given: string[];
  family?: string;
  prefix?: string[];
  use?: string;
  text?: string;

  constructor(
    given?: string | readonly string[],
    family?: string,
    use?: string,
    prefix?: string | readonly string[],
  ) {
    // Spreading copies the caller's array, so later changes to it do not reach this name.
    this.given = given ? [...alwaysArray(given)] : [];
    this.family = family || undefined;
    this.prefix = prefix ? [...alwaysArray(prefix)] : undefined;
    this.use = use?.toLowerCase();
    // This must stay last, because it reads the `given` and `family` set above. The prefix is not
    // part of the text.
    this.text = HumanName.getDisplayName(this);
  }

  /** Parses "Moreau, Anna Maria" or "Anna Maria Moreau". */
  static nameFromString(text: string): HumanName {
    const parts = text.split(',');
    if (parts.length === 2) return new HumanName(parts[1]?.trim().split(' '), parts[0]);
    // Without exactly one comma, the last word is the family name. A single word such as "Moreau"
    // therefore gives no given names.
    const words = text.split(' ');
    return new HumanName(words.slice(0, -1), words.at(-1));
  }

  /** Returns the name with the given use, or else the first. A name without `use` is official. */
  static findName(
    names: Names,
    { use = NameUse.official, getDefault = true }: Choice = {},
  ): RawHumanName | undefined {
    const found = names?.find((name) => (name.use || NameUse.official) === use);
    return found ?? (getDefault ? names?.[0] : undefined);
  }

  static getDisplay(
    names: Names,
    {
      abbreviate,
      includePrefix,
      ...choice
    }: Choice & { abbreviate?: boolean; includePrefix?: boolean } = {},
  ): string | undefined {
    const name = HumanName.findName(names, choice);
    // A stored `text` wins over the built one, except when abbreviating, since initials must come
    // from the parts.
    const display = (!abbreviate && name?.text) || HumanName.getDisplayName(name, abbreviate);
    return includePrefix && name?.prefix?.length ? [...name.prefix, display].join(' ') : display;
  }

  static getDisplayName(name: Maybe<RawHumanName>, abbreviate = false): string | undefined {
    if (!name?.given?.length) return name?.family;
    const given = abbreviate ? name.given.map((word) => `${initial(word)}.`) : name.given;
    // The trim removes the space that is left when there is no family name.
    return `${given.join(' ')} ${name.family ?? ''}`.trim();
  }

  static getHumanNameWithDisplayText(name: RawHumanName): RawHumanName {
    return { ...name, text: HumanName.getDisplayName(name) };
  }

  static getFirstLastInitials(names: Names): string {
    const name = HumanName.findName(names);
    return initial(name?.given?.[0]) + initial(name?.family);
  }

  /**
   * Given names after the second are left out of the result.
   */
  static getStructuredName({ given, family }: RawHumanName) {
    return { first: given?.[0], middle: given?.[1], last: family };
  }

  static looselyCompareString(a: Maybe<string>, b: Maybe<string>): boolean {
    return loose(a) === loose(b);
  }

  static looselyCompareArray(
    a: Texts,
    b: Texts,
    compare: (a: string, b: string) => boolean,
  ): boolean {
    // Blank entries are dropped before lengths are compared, so null equals an empty list and
    // ['anna', ''] equals ['Anna'].
    const [left, right] = [filled(a), filled(b)];
    return left.length === right.length && left.every((text, i) => compare(text, right[i] ?? ''));
  }

  /**
   * `use` and the period must match exactly, so a missing `use` differs from 'official' here,
   * unlike in `findName`. `text` is ignored.
   */
  static isEquivalent(a: RawHumanName, b: RawHumanName): boolean {
    const compare = HumanName.looselyCompareString;
    return (
      compare(a.family, b.family) &&
      a.use === b.use &&
      a.period?.start === b.period?.start &&
      a.period?.end === b.period?.end &&
      HumanName.looselyCompareArray(a.given, b.given, compare) &&
      HumanName.looselyCompareArray(a.prefix, b.prefix, compare) &&
      HumanName.looselyCompareArray(a.suffix, b.suffix, compare)
    );
  }
}

const filled = (texts: Texts) => texts?.filter((text): text is string => Boolean(text)) ?? [];
/**
 * Spreading splits by code point, so a character made of a surrogate pair is not cut in half.
 */
const initial = (word: Maybe<string>) => [...(word ?? '')][0] ?? '';
const loose = (text: Maybe<string>) => (text ?? '').toLowerCase().trim();
