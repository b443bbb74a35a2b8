/*
 * Turns parts of a resource into pre-filled answers. Names, contact points, addresses and
 * identifiers become a display text, to which `extendedAnswer` adds the FHIR value, so that saving
 * can restore more than the text. The answers for telecom and contact nest these simpler answers
 * as items in a fixed order. Photos are converted in both directions.
 */
import {
  Address,
  CONTACT_RANK,
  HumanName,
  type RawAddress,
  type RawAnswer,
  type RawAttachment,
  type RawContactPoint,
  type RawHumanName,
  type RawIdentifier,
  type RawPatientContact,
  type RawReference,
  type RawResource,
  Reference,
} from '@/fhir';
import { extendedAnswer } from '../answers/extendedAnswer';
import { capitalize } from '../answers/phoneKind';

/**
 * `getDisplay` takes a list, hence the wrapping. Without a name, the text is empty.
 */
export function humanNameToItemAnswer(name?: RawHumanName): RawAnswer {
  return extendedAnswer(HumanName.getDisplay(name && [name]) ?? '', { valueHumanName: name });
}

export function contactPointToItemAnswer(contactPoint?: RawContactPoint): RawAnswer {
  const { system, use, value = '' } = contactPoint ?? {};
  // Only a phone with a `use` gets a label, as in 'Mobile: +14165550101'.
  const text = system === 'phone' && use ? `${capitalize(use)}: ${value}` : value;
  return extendedAnswer(text, { valueContactPoint: contactPoint });
}

export function addressToItemAnswer(address?: RawAddress): RawAnswer {
  // The address input treats an address without `text` as unanswered.
  const text = address?.text || Address.buildAddressTextFromFhir(address);
  // Copies the address to add the text, so the resource stays unchanged. Without an address, the
  // value stays undefined instead of becoming an object with only a text.
  return extendedAnswer(text, { valueAddress: address && { ...address, text } });
}

export function identifierToItemAnswer(identifier?: RawIdentifier): RawAnswer {
  return extendedAnswer(identifier?.value ?? '', { valueIdentifier: identifier });
}

/** The contact points that a telecom question shows, in the order of its members. */
export function shownContactPoints(telecom: readonly RawContactPoint[] = []) {
  // A phone without a rank counts as preferred. If all phones have the alternate rank, the first
  // one serves as `phone`.
  const phones = telecom.filter(({ system }) => system === 'phone');
  return {
    email: telecom.find(({ system }) => system === 'email'),
    phone: phones.find(({ rank }) => rank !== CONTACT_RANK.alternate) ?? phones[0],
    alternatePhone: phones.find(({ rank }) => rank === CONTACT_RANK.alternate),
  };
}

export function telecomToItemAnswer(telecom?: readonly RawContactPoint[]): RawAnswer {
  // The key order of the returned object sets the order of the items. A missing contact point
  // still gets an item, so the others keep their positions.
  const shown = Object.values(shownContactPoints(telecom));
  return {
    item: shown.map((contactPoint) => ({ answer: [contactPointToItemAnswer(contactPoint)] })),
  };
}

/** Codes for next of kin and emergency contact, from table 0131 of HL7 version 2. */
export const ContactRole = { nextOfKin: 'N', emergency: 'C' } as const;

const isRole = (code?: string) => code === ContactRole.nextOfKin || code === ContactRole.emergency;

/**
 * Needs a contact, because destructuring undefined throws.
 */
export function contactToItemAnswer({
  name,
  relationship = [],
  address,
  telecom,
}: RawPatientContact): RawAnswer {
  // For the relationships 'parent' and 'N', the test `!isRole` yields 'parent' and `isRole` yields
  // 'N'. If nothing fits, `valueCoding` is undefined.
  const codingWhere = (fits: (code?: string) => boolean): RawAnswer => ({
    valueCoding: relationship.find(({ coding }) => coding?.some(({ code }) => fits(code)))
      ?.coding?.[0],
  });
  // The items below have an empty `linkId`, so only their position tells them apart. Keep the
  // order.
  const members = [
    humanNameToItemAnswer(name),
    codingWhere((code) => !isRole(code)),
    addressToItemAnswer(address),
    telecomToItemAnswer(telecom),
    codingWhere(isRole),
  ];
  return { item: members.map((answer) => ({ linkId: '', answer: [answer] })) };
}

/** An inline picture, a DocumentReference, or a reference to one. */
type Photo = RawAttachment & RawResource & RawReference;

/**
 * A photo with an id or inline data is used as it is. Otherwise its `url` is taken as the id of a
 * DocumentReference.
 */
export function getPhotoValue(photo?: Photo): Photo | string | undefined {
  if (photo?.id || photo?.data) return photo;
  return photo?.url && Reference.buildUriString(photo.url, 'DocumentReference');
}

export function photoToItemAnswer(photo: Photo | string): RawAnswer {
  if (typeof photo === 'object' && photo.data) return { valueAttachment: photo };
  return { valueReference: { reference: Reference.getReferenceUriString(photo) } };
}

/** In a Patient, the `url` of a photo is the id of its DocumentReference. */
export function formatPhotoValue(photo: Photo): RawAttachment {
  // Undoes `getPhotoValue`: a photo stored as `{ url: 'doc1' }` is saved as the same entry again.
  if (Reference.getResourceType(photo) === 'DocumentReference')
    return { url: Reference.getReferenceId(photo) };
  // Any other reference is stored whole, and an inline picture is returned unchanged.
  return photo.reference ? { url: photo.reference } : photo;
}
