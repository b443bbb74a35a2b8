/*
 * Converts the form's answers about a person, such as a name, an address or a health card, to FHIR
 * answers and back. On the way out, each `toFhir` here returns null if the essential part is
 * missing, and otherwise gives `extendedAnswer` a readable text together with a structured value.
 * On the way back, names, addresses and cards are rebuilt from the structured value alone, so an
 * answer that has only text reads as null. An email is the exception, as it is read back from
 * text.
 */
import {
  HumanName,
  Identifier,
  type RawAddress,
  type RawAnswer,
  type RawHumanName,
  type RawIdentifier,
} from '@/fhir';
import { regions } from '@/vocabulary';
import { trimPhn } from '../model';
import { type AnswerKind, showsAll } from './answerKind';
import { extendedAnswer, readExtended } from './extendedAnswer';
import { filledFields } from './filledFields';
import { phone } from './phoneKind';
import { readText } from './textKinds';

type Texts<Field extends string> = Partial<Record<Field, string | null>>;

type NameAnswer = Texts<'given' | 'middle' | 'family'>;
/** `code` is the region that issued the card, or "none". */
export type HealthCardAnswer = Texts<'code' | 'value'>;
export type AddressAnswer = Texts<
  'text' | 'line1' | 'line2' | 'city' | 'state' | 'postalCode' | 'country' | 'use' | 'type'
>;

const email: AnswerKind = {
  toFhir: (address: string) =>
    address
      ? extendedAnswer(address, { valueContactPoint: { value: address, system: 'email' } })
      : null,
  fromFhir: readText,
  isShown: showsAll,
};

/**
 * A middle name alone gives `given: ['', 'Lee']`, a first name alone gives `['Ann']`, and a family
 * name alone gives an empty list.
 */
const name: AnswerKind = {
  toFhir: ({ given, middle, family }: NameAnswer) => {
    if (!given && !middle && !family) return null;
    // The middle name must be the second entry of `given`, even if the first name is empty.
    const names = middle ? [given ?? '', middle] : [given ?? ''].filter(Boolean);
    const valueHumanName = filledFields({ given: names, family });
    return extendedAnswer(HumanName.getDisplay([valueHumanName]) ?? '', { valueHumanName });
  },
  fromFhir: (answer: RawAnswer): NameAnswer | null => {
    const stored = readExtended<RawHumanName>(answer);
    if (!stored) return null;
    const { first, middle, last } = HumanName.getStructuredName(stored);
    return { given: first, middle, family: last };
  },
  isShown: showsAll,
};

const address: AnswerKind = {
  toFhir: ({ line1, line2, postalCode, ...others }: AddressAnswer) => {
    // The other fields cannot replace `text`: an address with a city but no `text` is not stored.
    if (!others.text) return null;
    // Blank lines are dropped, so a `line2` without a `line1` is stored first and reads back as
    // `line1`.
    const line = [line1, line2].filter((text): text is string => Boolean(text));
    const valueAddress = filledFields({
      ...others,
      line,
      postalCode: String(postalCode ?? '').trim(),
    });
    return extendedAnswer(others.text, { valueAddress });
  },
  fromFhir: (answer: RawAnswer): AddressAnswer | null => {
    const stored = readExtended<RawAddress>(answer);
    if (!stored) return null;
    const { text, line, city, state, postalCode, country, use, type } = stored;
    const [line1, line2] = line ?? [];
    return { text, line1, line2, city, state, postalCode, country, use, type };
  },
  // The input has no field for `text`, `use` and `type`.
  isShown: ({ line1, line2, city, state, postalCode, country }: AddressAnswer) =>
    showsAll([line1, line2, city, state, postalCode, country]),
};

const noCard = Identifier.otherPhnOptions.none.code;

const phn: AnswerKind = {
  toFhir: ({ code, value }: HealthCardAnswer) => {
    if (!code) return null;
    // The code and the number share one string. Without a number, the code stands alone, with no
    // delimiter after it.
    const card =
      code === noCard
        ? noCard
        : [code, trimPhn(value)].filter(Boolean).join(Identifier.phnDelimiter);
    const { system } = Identifier.phnIdentifier;
    return extendedAnswer(card, { valueIdentifier: { system, value: card } });
  },
  fromFhir: (answer: RawAnswer): HealthCardAnswer | null => {
    const card = readExtended<RawIdentifier>(answer)?.value;
    // This test must come before the split, because a card without a delimiter gives null below.
    if (card === noCard) return { code: noCard };
    const [code, value] = card?.split(Identifier.phnDelimiter) ?? [];
    return value === undefined ? null : { code, value };
  },
  // The codes in `regions` have a prefix that the answer lacks, so "BC" is looked up as "VM-BC".
  isShown: ({ code }: HealthCardAnswer) =>
    code === noCard || regions.some((region) => region.code === `VM-${code}`),
};

export const personKinds = { email, phone, name, address, phn };
