/*
 * Builds the phone and email fields, which both edit entries of the patient's `telecom` list. Each
 * supplies its own way to find and to write a contact, and `storedContact` turns the pair into
 * model accessors that work on a copy of the list.
 */
import {
  CONTACT_RANK,
  ContactPoint,
  ContactPointSystem,
  type RawContactPoint,
  type RawPatient,
  Telecom,
} from '@/fhir';
import type { PhoneAnswer } from '@/questionnaire/answers';
import { typeValidators } from '@/questionnaire/validators';
import type { FormValidation } from '../formBuilder/formValidations';
import type { FormField } from './formField';

const phoneValidation: FormValidation = {
  type: 'phone',
  validator: (phone) => {
    const number = (phone as PhoneAnswer | undefined)?.value;
    // A missing number passes, so this check does not make the phone mandatory.
    return !number || Boolean(typeValidators.checkPhone(number));
  },
};

/**
 * A stored use outside this list is read as no use.
 */
const phoneUses: readonly unknown[] = ['mobile', 'work', 'home'];

type PhoneOptions = {
  name: string;
  label: string;
  /** Edits the alternate phone number instead of the preferred one. */
  alternate?: boolean;
};

export function buildPhoneField(options: PhoneOptions): FormField<PhoneAnswer, RawContactPoint> {
  const { name, label, alternate } = options;
  return {
    name,
    label,
    componentProps: { inputType: 'phone' },
    validations: [phoneValidation],
    // Without a number there is no contact, even if a use was chosen: `{ value: null, use:
    // 'mobile' }` becomes undefined, and the stored entry is removed.
    fromFieldValue: (phone) =>
      phone?.value
        ? { system: ContactPointSystem.phone, value: phone.value, use: phone.use ?? undefined }
        : undefined,
    toFieldValue: (contact) =>
      contact && {
        value: contact.value,
        use: phoneUses.includes(contact.use) ? contact.use : undefined,
      },
    ...storedContact(
      (telecom) => Telecom.getDefaultPhoneContacts(telecom)[alternate ? 'alternate' : 'preferred'],
      (person, { value, use }) =>
        Telecom.setDefaultPhone(person, value, use, alternate ? CONTACT_RANK.alternate : undefined),
    ),
  };
}

export const buildEmailField = (): FormField<string, RawContactPoint> => ({
  name: 'email',
  label: 'Email',
  componentProps: { inputType: 'email' },
  fromFieldValue: (value) => (value ? { system: ContactPointSystem.email, value } : undefined),
  toFieldValue: (contact) => contact?.value || undefined,
  ...storedContact(
    (telecom) => Telecom.getValue(telecom, ContactPointSystem.email),
    (person, { value }) => Telecom.setDefaultEmail(person, value),
  ),
});

/** Reads and writes one of a person's contacts. */
function storedContact(
  find: (telecom: RawContactPoint[] | undefined) => RawContactPoint | null | undefined,
  write: (person: RawPatient, contact: RawContactPoint) => void,
): Pick<FormField<never, RawContactPoint>, 'getModelValue' | 'setModelValue'> {
  return {
    getModelValue: ({ telecom }) => find(telecom) ?? undefined,
    // `fallback` applies when the patient has no `telecom` at all; an empty list counts as the
    // patient's own.
    setModelValue: (patient, contact, fallback) => {
      // `write` changes contacts in place, so copy them first: those of `fallback` belong to
      // another patient.
      const telecom = structuredClone(patient.telecom ?? fallback?.telecom ?? []);
      const changed = { ...patient, telecom };
      // The search runs on the cloned list because the filter below compares by identity; an entry
      // found in `patient.telecom` would match nothing there.
      const shown = find(telecom);
      if (contact) write(changed, contact);
      else if (shown && !ContactPoint.isOriginalEmailAddress(shown)) {
        // An emptied answer removes the entry, except for an email address that counts as
        // original, which stays.
        changed.telecom = telecom.filter((entry) => entry !== shown);
      }
      return changed;
    },
  };
}
