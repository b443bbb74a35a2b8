/*
 * Converts an answer with nested contact items to one record of email, phone and alternate phone,
 * and back to a composite answer in that order.
 */
import type { RawAnswer, RawExtension } from '@/fhir';
import { type Converter, compositeAnswer, valuesOf } from './converter';

type Contact = { value?: string; extension?: RawExtension[] };
export type Contacts = { email?: Contact; phone?: Contact; alternatePhone?: Contact };

export const telecomConverter: Converter = {
  in: (answer) => {
    const [email] = contactsOf(answer, 'email');
    // Order decides the role: the first phone number is the main one, the second the alternate,
    // and further ones are dropped.
    const [phone, alternatePhone] = contactsOf(answer, 'phone');
    return { value: [{ email, phone, alternatePhone }], type: 'Telecom' };
  },
  out: (data) =>
    valuesOf<Contacts[]>(data).map(([contacts]) =>
      compositeAnswer(
        write(contacts?.email),
        write(contacts?.phone),
        write(contacts?.alternatePhone),
      ),
    ),
};

/**
 * Takes the first answer of each item and tells its kind by the contact point in the first
 * extension. That extension is kept, as `write` needs it to restore the answer.
 */
function contactsOf({ item = [] }: RawAnswer, system: string): Contact[] {
  return item
    .flatMap(({ answer }) => answer?.[0] ?? [])
    .filter(({ extension }) => extension?.[0]?.valueContactPoint?.system === system)
    .map(({ valueString, extension }) => ({ value: valueString, extension }));
}

function write(contact: Contact | undefined): RawAnswer[] {
  return contact ? [{ valueString: contact.value, extension: contact.extension }] : [];
}
