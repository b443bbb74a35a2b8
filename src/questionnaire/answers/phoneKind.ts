/*
 * Converts a phone answer to a FHIR answer whose text names the use, as in "Home: " and the
 * number, and back. Reading relies on that text and not on the contact point stored with it, so
 * the prefix written by `toFhir` must stay one that the pattern in `fromFhir` accepts.
 */
import { formatPhone, normalizePhone } from '@/core/phone';
import type { RawAnswer, RawContactPoint } from '@/fhir';
import type { AnswerKind } from './answerKind';
import { extendedAnswer } from './extendedAnswer';
import { filledFields } from './filledFields';

export type PhoneAnswer = { value?: string | null; use?: string | null };

export const capitalize = (word: string) =>
  word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();

function toFhir({ value, use }: PhoneAnswer): RawAnswer | null {
  if (!value) return null;
  const number = formatPhone(value);
  return extendedAnswer(use ? `${capitalize(use)}: ${number}` : number, {
    valueContactPoint: filledFields({ use, value, system: 'phone' }),
  });
}

function fromFhir({ valueString }: RawAnswer): PhoneAnswer | null {
  if (!valueString) return null;
  if (typeof valueString === 'object') return readContactPoint(valueString);
  // The prefix is optional and matches in any case: "Home: 5" gives "home", while a bare "5"
  // counts as "mobile". An unknown prefix such as "Fax: " stays in the text passed to
  // `normalizePhone`.
  const [, use = 'mobile', number = ''] =
    valueString.match(/^(?:(mobile|home|work): )?(.*)$/is) ?? [];
  return { use: use.toLowerCase(), value: normalizePhone(number) };
}

/** Some stored responses have a contact point in `valueString` instead of a string. */
function readContactPoint({ use, system, value = '' }: RawContactPoint): PhoneAnswer | null {
  return use && system ? { use: use.toLowerCase(), value: normalizePhone(value) } : null;
}

/** The types of phone numbers that the input offers. */
export const phoneUses = ['mobile', 'home', 'work'] as const;

export const phone: AnswerKind = {
  toFhir,
  fromFhir,
  isShown: ({ use }: PhoneAnswer) => phoneUses.some((offered) => offered === use),
};
