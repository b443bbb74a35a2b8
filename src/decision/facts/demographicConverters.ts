/*
 * Maps fields of a person's record to fact data and back, with one pair of functions for each
 * field. Where the readable value loses detail, as when a name becomes one string, `in` puts the
 * original beside it in an extension and `out` reads that extension, not the value. Birth date and
 * gender need no such copy. Both directions must therefore change together.
 */
import {
  EXTENDED_ANSWER_EXT_URL,
  HumanName,
  PREFERRED_CONTACT_WINDOW_EXT_URL,
  type RawCodeableConcept,
  type RawContactPoint,
  type RawExtension,
  type RawHumanName,
  type RawIdentifier,
  type RawValues,
} from '@/fhir';
import { valuesOf } from './converter';
import type { FactValue } from './fact';
import type { Contacts } from './telecomConverter';

const beside = (value: Partial<RawValues>): RawExtension[] => [
  { url: EXTENDED_ANSWER_EXT_URL, ...value },
];

/**
 * `in` turns a field of a person's record into the data that an answer to the same question would
 * give; `out` turns that data back into the field.
 */
export const demographicConverters = {
  birthDate: {
    in: (date: string): FactValue => ({ value: date, type: 'Date' }),
    out: ({ value }: FactValue) => value,
  },
  gender: {
    in: (code: string): FactValue => ({ value: { code, display: code }, type: 'Coding' }),
    out: ({ value }: FactValue) => value,
  },
  name: {
    // Only the first name is kept in full, so `out` returns a list of one.
    in: (names: RawHumanName[]): FactValue => ({
      value: HumanName.getDisplay(names),
      type: 'String',
      extension: beside({ valueHumanName: names[0] }),
    }),
    out: ({ extension }: FactValue) => [extension?.[0]?.valueHumanName],
  },
  identifier: {
    in: (identifier: RawIdentifier): FactValue => ({
      value: identifier.value,
      type: 'String',
      extension: beside({ valueIdentifier: identifier }),
    }),
    out: ({ extension }: FactValue) => extension?.[0]?.valueIdentifier,
  },
  relationship: {
    in: ({ coding }: RawCodeableConcept): FactValue => ({
      value: coding?.[0],
      type: 'Coding',
      extension: beside({ valueCoding: coding?.[0] }),
    }),
    out: ({ extension }: FactValue) => extension?.[0]?.valueCoding,
  },
  extension: {
    in: ({ valueString }: RawExtension): FactValue => ({
      value: valueString,
      type: 'String',
      extension: [{ url: PREFERRED_CONTACT_WINDOW_EXT_URL, valueString }],
    }),
    out: ({ extension }: FactValue) => extension,
  },
  telecom: {
    // The nesting is that of a repeatable composite answer: a list of answers, each with a list of
    // members. `out` undoes it with `valuesOf` and two indexes.
    in: (contactPoints: RawContactPoint[]): FactValue => ({
      type: 'telecom',
      value: [{ value: [readContacts(contactPoints)] }],
    }),
    out: (data: FactValue): RawContactPoint[] => {
      const { email, phone, alternatePhone } = valuesOf<Contacts[]>(data)[0]?.[0] ?? {};
      // A missing contact becomes an empty object, so the list has three places in a fixed order.
      return [email, phone, alternatePhone].map((contact) => ({
        ...contact?.extension?.[0]?.valueContactPoint,
      }));
    },
  },
};

function readContacts(contactPoints: RawContactPoint[]): Contacts {
  const ofSystem = (wanted: string) => contactPoints.filter(({ system }) => system === wanted);
  const [email] = ofSystem('email').map((valueContactPoint) => ({
    value: valueContactPoint.value,
    extension: beside({ valueContactPoint }),
  }));
  // A work number reads 'work: +1 1', and one without a use is just the number. Phones after the
  // second are left out.
  const [phone, alternatePhone] = ofSystem('phone').map((valueContactPoint) => ({
    value: [valueContactPoint.use, valueContactPoint.value].filter(Boolean).join(': '),
    extension: beside({ valueContactPoint }),
  }));
  return { email, phone, alternatePhone };
}
