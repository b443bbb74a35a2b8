import { getCFC } from '../base/codeableConcept';
import { HumanName } from './humanName';
import type { RawPatientContact } from './rawPatient';
import { Telecom } from './telecom';

// Codes of next of kin and emergency contact: the purpose of a contact, not a relationship.
const purposes = ['N', 'C'];

export function getContactDescription(contact: RawPatientContact | null | undefined) {
  if (!contact) return null;
  const { name, address, telecom, relationship } = contact;
  const kinship = relationship?.find((concept) => !purposes.includes(getCFC(concept) ?? ''));
  return {
    name: HumanName.getDisplay(name && [name]),
    address: address?.text ?? '',
    phone: Telecom.getPhone(telecom),
    phoneContacts: Telecom.getDefaultPhoneContacts(telecom),
    relationship: kinship?.coding?.[0]?.display ?? '',
  };
}
