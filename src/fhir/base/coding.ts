/*
 * Models a coded term and converts it between raw objects, text and concepts. The parse methods
 * find codes with their labels by the patterns below, and toString writes the same notation back,
 * choosing it by the system. The comparisons at the end look at system and code only, so codings
 * with different labels or versions can be equal.
 */
import { CODING_SYSTEM_PELL, CODING_SYSTEM_SNOMED } from './codingSystems';
import type { RawCodeableConcept, RawCoding } from './raw';

// Matches a code with its label, such as "386661006 |Fever|".
export const CODING_REGEX_SNOMED = /(\d+)\s*\|\s*([^|\s][^|]*?)\s*\|/;
// Matches a code with its label, such as "F02 [Fever]".
export const CODING_REGEX_PELL = /(\w+)\s*\[([^\]]*)\]/;

export class Coding {
  code?: string;
  display?: string;
  system?: string;
  version?: string;
  userSelected?: boolean;

  /**
   * Copies just these five fields, so other members of the raw object are dropped.
   */
  constructor({ code, display, system, version, userSelected }: RawCoding) {
    this.code = code;
    this.display = display;
    this.system = system;
    this.version = version;
    this.userSelected = userSelected;
  }

  isSnomed(): boolean {
    return this.system === CODING_SYSTEM_SNOMED;
  }

  isPell(): boolean {
    return this.system === CODING_SYSTEM_PELL;
  }

  /**
   * A coding of another system shows its label, else its code, else an empty string.
   */
  toString(): string {
    if (this.isSnomed()) return `${this.code} |${this.display}|`;
    if (this.isPell()) return `${this.code} [${this.display}]`;
    return this.display || (this.code ?? '');
  }

  toObject(): RawCoding {
    return this;
  }

  /**
   * Null and undefined are returned as they came, which the `Exclude` in the return type
   * expresses. Each coding becomes a concept of its own, with its display as the text.
   */
  static toCodeableConcept<L extends readonly RawCoding[] | null | undefined>(
    codings: L,
  ): RawCodeableConcept[] | Exclude<L, readonly RawCoding[]> {
    if (!codings) return codings as Exclude<L, readonly RawCoding[]>;
    return codings.map((coding) => ({ text: coding.display, coding: [coding] }));
  }

  /** Returns the first coding that matches `text`, even if a later one would match it exactly. */
  static getCodingFromCodeset<C extends { code: string; display: string }>(
    text: string,
    codeset: readonly C[],
    exactOnly = false,
  ): C | undefined {
    const wanted = text.toLowerCase();
    return codeset.find((coding) => {
      const [code, display] = [coding.code.toLowerCase(), coding.display.toLowerCase()];
      if (code === wanted || display === wanted) return true;
      const [firstWord = ''] = display.split(' ');
      // The loose match tests whether the text starts with the display's first word or the code's
      // first three characters. With the display "High temperature", "high blood pressure" matches
      // by "high".
      return !exactOnly && (wanted.startsWith(firstWord) || wanted.startsWith(code.slice(0, 3)));
    });
  }

  static parseSnomed(text: string): Coding[] {
    const system = CODING_SYSTEM_SNOMED;
    return scan(text, CODING_REGEX_SNOMED).map(
      ([, code, display]) => new Coding({ system, version: `${system}/vm-edition`, code, display }),
    );
  }

  static parsePell(text: string): Coding[] {
    return scan(text, CODING_REGEX_PELL).map(
      ([, code, display]) => new Coding({ system: CODING_SYSTEM_PELL, code, display }),
    );
  }
}

/**
 * `matchAll` throws for a pattern without the "g" flag, so it gets a global copy. The exported
 * patterns stay without the flag and thus carry no `lastIndex` from one use to the next.
 */
const scan = (text: string, pattern: RegExp) => [...text.matchAll(new RegExp(pattern, 'g'))];

/**
 * Two codings without a system are equal if their codes are.
 */
export function isEqualCoding(a: RawCoding, b: RawCoding): boolean {
  return a.system === b.system && a.code === b.code;
}

type Codings = readonly RawCoding[] | null | undefined;

/**
 * Inclusion is checked both ways, so [a, a, b] equals [b, a], while [a] and [a, b] differ. Null
 * and undefined count as empty.
 */
export function isEqualCodingSet(a: Codings, b: Codings): boolean {
  return includesCodings(a ?? [], b ?? []) && includesCodings(b ?? [], a ?? []);
}

/**
 * Compares by isEqualCoding and not by identity, so separate objects for the same code match. An
 * empty `some` is included in everything.
 */
function includesCodings(all: readonly RawCoding[], some: readonly RawCoding[]): boolean {
  return some.every((coding) => all.some((other) => isEqualCoding(coding, other)));
}
