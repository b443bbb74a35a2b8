/*
 * Describes how the fields of a Patient or RelatedPerson become answers and how answers become
 * fields again. For pre-filling, `find` picks an entry of the property at `path`, `getValue`
 * unwraps it and `toItemAnswer` makes the answer. For saving, `formatValue` builds the new entry,
 * which takes the place of the entries that `find` or `shown` picks. The two directions must agree
 * on the shape of an entry, or an unchanged answer would alter the resource when it is saved.
 */
import {
  ContactPoint,
  Identifier,
  PATIENT_CITIZENSHIP_EXT_URL,
  PATIENT_CURRENT_ADDRESS_AGE_EXT_URL,
  PATIENT_DATE_ARRIVED_IN_EV_EXT_URL,
  PATIENT_RECENTLY_IN_EV_EXT_URL,
  PATIENT_RELIGION_EXT_URL,
  type RawAddress,
  type RawAnswer,
  type RawCodeableConcept,
  type RawCoding,
  type RawContactPoint,
  type RawExtension,
  type RawHumanName,
  type RawIdentifier,
  type RawPatient,
  type RawPatientContact,
  type RawValues,
} from '@/fhir';
import { capitalize } from '../answers/phoneKind';
import type { QuestionItem } from '../model';
import {
  addressToItemAnswer,
  ContactRole,
  contactToItemAnswer,
  formatPhotoValue,
  getPhotoValue,
  humanNameToItemAnswer,
  identifierToItemAnswer,
  photoToItemAnswer,
  shownContactPoints,
  telecomToItemAnswer,
} from './itemAnswers';

/** Converts between the answer to a question and a property of a resource. */
export type FieldTransform = {
  /** The top-level property of the resource that the question fills. */
  path: string;
  /** Finds the array entry that the question shows. Without `find`, it shows the whole property. */
  find?(entry: unknown): boolean;
  /** Without `find`: returns the array entries that the question shows and its answer replaces. */
  shown?(entries: unknown[], question: QuestionItem): unknown[];
  /** Converts the entry from `find`, or the whole property, to the argument of `toItemAnswer`. */
  getValue(picked: unknown): unknown;
  /** Converts the value of one FHIR answer to one entry of the property at `path`. */
  formatValue(value: unknown): unknown;
  toItemAnswer?(value: unknown): RawAnswer;
};

const identity = (value: unknown) => value;

/**
 * `parts` is spread last, so it overrides the identity defaults. A key given as undefined would
 * override them too.
 */
function transform(path: string, parts: Partial<FieldTransform>): FieldTransform {
  return { path, getValue: identity, formatValue: identity, ...parts };
}

const toConcept = (coding: RawCoding): RawCodeableConcept => ({ coding: [coding] });
/**
 * Further codings of the concept do not reach the answer. Undefined if the concept or its codings
 * are missing.
 */
const firstCoding = (concept?: RawCodeableConcept) => concept?.coding?.[0];
const codingAnswer = (valueCoding?: RawCoding): RawAnswer => ({ valueCoding });

/**
 * For a property that holds a single concept, not an array, hence no `find` or `shown`.
 */
const concept = (path: string) =>
  transform(path, {
    formatValue: toConcept,
    toItemAnswer: (value: RawCodeableConcept) => codingAnswer(firstCoding(value)),
  });

/** The person types a string, but a pre-filled answer is a whole HumanName. */
const otherName = (use: string) =>
  transform('name', {
    find: (name: RawHumanName) => name.use === use,
    // `use` comes last and so wins over one in the name. With `use` 'old', the typed string
    // 'Smith' becomes `{ given: ['Smith'], use: 'old' }`; without it, `find` would not recognise
    // the saved name.
    formatValue: (name: string | RawHumanName) => ({
      ...(typeof name === 'string' ? { given: [name] } : name),
      use,
    }),
    toItemAnswer: humanNameToItemAnswer,
  });

/**
 * The finders below rely on `type` and `use`. An address with neither matches none of them, so it
 * pre-fills no question and is not replaced.
 */
const address = (find: (address: RawAddress) => boolean) =>
  transform('address', { find, toItemAnswer: addressToItemAnswer });

const contact = (role: string) =>
  transform('contact', {
    // The role may be in any of the relationships: a contact with the concepts 'parent' and 'N' is
    // the next of kin.
    find: ({ relationship = [] }: RawPatientContact) =>
      relationship.some(({ coding }) => coding?.some(({ code }) => code === role)),
    toItemAnswer: contactToItemAnswer,
  });

const extension = (url: string, parts: Partial<FieldTransform>) =>
  transform('extension', { find: (entry: RawExtension) => entry.url === url, ...parts });

/**
 * Reading, writing and answering share one `key`. For 'valueBoolean', a stored false is read as
 * false, answered as `{ valueBoolean: false }` and saved with the `url` again.
 */
const valueExtension = (url: string, key: keyof RawValues) =>
  extension(url, {
    getValue: (entry?: RawExtension) => entry?.[key],
    formatValue: (value) => ({ url, [key]: value }),
    toItemAnswer: (value) => ({ [key]: value }),
  });

export const patientFhirTransforms = {
  officialName: transform('name', {
    // A name without `use` counts as the official one.
    find: ({ use }: RawHumanName) => !use || use === 'official',
    toItemAnswer: humanNameToItemAnswer,
  }),
  nickName: otherName('nickname'),
  previousName: otherName('old'),
  telecom: transform('telecom', {
    // Contact points left out here survive a save, such as a fax number, or the e-mail address if
    // the question omits it. A missing one is undefined, which matches no stored entry.
    shown: (telecom: RawContactPoint[], { config }) => {
      const { email, phone, alternatePhone } = shownContactPoints(telecom);
      return [phone, alternatePhone, ...(config?.['telecom-omit-email'] ? [] : [email])];
    },
    toItemAnswer: telecomToItemAnswer,
  }),
  birthDate: transform('birthDate', { toItemAnswer: (valueDate: string) => ({ valueDate }) }),
  maritalStatus: concept('maritalStatus'),
  preferredAddress: address(({ type, use }) => type === 'physical' && use !== 'old'),
  previousAddress: address(({ use }) => use === 'old'),
  postalAddress: address(({ type }) => type === 'postal'),
  gender: transform('gender', {
    // The patient holds the bare code and the answer a coding, so saving drops `display`, which
    // `toItemAnswer` derives from the code: 'female' gives 'Female'.
    formatValue: ({ code }: RawCoding) => code,
    toItemAnswer: (code: string) => codingAnswer({ code, display: capitalize(code) }),
  }),
  phnIdentifier: transform('identifier', {
    // Identifiers of other systems are neither shown nor replaced.
    find: ({ system }: RawIdentifier) => system === Identifier.phnIdentifier.system,
    toItemAnswer: identifierToItemAnswer,
  }),
  communication: transform('communication', {
    // The question shows only the first language. If French and English are stored, a new answer
    // replaces French and keeps English. As there is no `find`, `toItemAnswer` receives the whole
    // array and picks the first entry itself.
    shown: (languages) => languages.slice(0, 1),
    formatValue: (coding: RawCoding) => ({ language: toConcept(coding) }),
    toItemAnswer: (languages: RawPatient['communication']) =>
      codingAnswer(firstCoding(languages?.[0]?.language)),
  }),
  nextOfKinContact: contact(ContactRole.nextOfKin),
  emergencyContact: contact(ContactRole.emergency),
  citizenshipExt: extension(PATIENT_CITIZENSHIP_EXT_URL, {
    // The coding lies one level deeper than in the other extensions: in the first nested
    // extension, where `formatValue` puts it.
    getValue: (entry?: RawExtension) => firstCoding(entry?.extension?.[0]?.valueCodeableConcept),
    formatValue: (coding: RawCoding) => ({
      url: PATIENT_CITIZENSHIP_EXT_URL,
      extension: [{ url: 'code', valueCodeableConcept: toConcept(coding) }],
    }),
    toItemAnswer: codingAnswer,
  }),
  recentlyInEvExt: valueExtension(PATIENT_RECENTLY_IN_EV_EXT_URL, 'valueBoolean'),
  dateArrivedInEvExt: valueExtension(PATIENT_DATE_ARRIVED_IN_EV_EXT_URL, 'valueDate'),
  currentAddressAge: valueExtension(PATIENT_CURRENT_ADDRESS_AGE_EXT_URL, 'valueQuantity'),
  religionExt: extension(PATIENT_RELIGION_EXT_URL, {
    // `getValue` already unwraps the coding, so `toItemAnswer` needs no more than `codingAnswer`.
    getValue: (entry?: RawExtension) => firstCoding(entry?.valueCodeableConcept),
    formatValue: (coding: RawCoding) => ({
      url: PATIENT_RELIGION_EXT_URL,
      valueCodeableConcept: toConcept(coding),
    }),
    toItemAnswer: codingAnswer,
  }),
  profilePhoto: transform('photo', {
    // Matches the first photo, so an answer replaces that one and keeps the rest.
    find: () => true,
    getValue: getPhotoValue,
    formatValue: formatPhotoValue,
    toItemAnswer: photoToItemAnswer,
  }),
};

/**
 * `relationship` is a single concept here, unlike the array in a patient's contact.
 */
export const relatedPersonFhirTransforms = {
  relationship: concept('relationship'),
  contactWindow: valueExtension(ContactPoint.PREFERRED_CONTACT_WINDOW_EXT_URL, 'valueString'),
};
