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
import type { FactValue } from './fact';
import type { Contacts } from './telecomConverter';

const beside = (value: Partial<RawValues>): RawExtension[] => [
  { url: EXTENDED_ANSWER_EXT_URL, ...value },
];

/** The fields of a person's record as the data that an answer to the same question would give. */
export const demographicConverters = {
  birthDate: (date: string): FactValue => ({ value: date, type: 'Date' }),
  gender: (code: string): FactValue => ({ value: { code, display: code }, type: 'Coding' }),
  name: (names: RawHumanName[]): FactValue => ({
    value: HumanName.getDisplay(names),
    type: 'String',
    extension: beside({ valueHumanName: names[0] }),
  }),
  identifier: (identifier: RawIdentifier): FactValue => ({
    value: identifier.value,
    type: 'String',
    extension: beside({ valueIdentifier: identifier }),
  }),
  relationship: ({ coding }: RawCodeableConcept): FactValue => ({
    value: coding?.[0],
    type: 'Coding',
    extension: beside({ valueCoding: coding?.[0] }),
  }),
  extension: ({ valueString }: RawExtension): FactValue => ({
    value: valueString,
    type: 'String',
    extension: [{ url: PREFERRED_CONTACT_WINDOW_EXT_URL, valueString }],
  }),
  telecom: (contactPoints: RawContactPoint[]): FactValue => ({
    type: 'telecom',
    value: [{ value: [readContacts(contactPoints)] }],
  }),
};

function readContacts(contactPoints: RawContactPoint[]): Contacts {
  const ofSystem = (wanted: string) => contactPoints.filter(({ system }) => system === wanted);
  const [email] = ofSystem('email').map((valueContactPoint) => ({
    value: valueContactPoint.value,
    extension: beside({ valueContactPoint }),
  }));
  const [phone, alternatePhone] = ofSystem('phone').map((valueContactPoint) => ({
    value: [valueContactPoint.use, valueContactPoint.value].filter(Boolean).join(': '),
    extension: beside({ valueContactPoint }),
  }));
  return { email, phone, alternatePhone };
}
