/*
 * Maps each part of a Patient that the profile form can edit to a pair of functions, one to read
 * the form's value and one to write it back. A write gets the Patient as changed so far and
 * returns just the fields it touches, with array fields returned whole. Several entries share one
 * array, such as `name` or `address`, so they have to run one after another, each on the result of
 * the one before. Predicates decide which stored entries belong to which form key, and entries
 * outside a predicate pass through a write untouched.
 */
import { runtimeConfig } from '@/core/settings';
import {
  Extension,
  getCFC,
  isDeepEqual,
  PATIENT_GENDER_IDENTITY,
  PATIENT_PREFERRED_CONTACT_METHOD_URL,
  PATIENT_ROLE_TYPE_EXT_URL,
  PATIENT_TESSIK_PROVINCE_URL,
  PATIENT_TESTING_FREQUENCY_EXT_URL,
  Patient,
  type RawAddress,
  type RawAttachment,
  type RawCodeableConcept,
  type RawExtension,
  type RawHumanName,
  type RawPatient,
  type RawPatientContact,
  replaceEntry,
} from '@/fhir';
import { type AddressAnswer, type DatePartsAnswer, zeroPad } from '@/questionnaire/answers';
import { getTessikLocations } from '@/vocabulary';
import { addressFromFhir, addressToFhir, isBlankAddress } from './addresses';
import {
  type CodedOption,
  GENDER_IDENTITY_OPTIONS,
  genderIdentityToFhir,
  SEX_AT_BIRTH_OPTIONS,
  type TestingFrequencyValue,
  testingFrequencyFromFhir,
  testingFrequencyToFhir,
} from './codedValues';
import { type Entries, toEntries, writeEntries } from './entries';
import { IdentifierFormModel, type IdentifierValues } from './identifierFormModel';
import {
  type NameValue,
  nameFromFhir,
  namesFromFhir,
  previousNameFromFhir,
  previousNameToFhir,
  writeName,
} from './names';
import { isAlternate, type TelecomValue, telecomFromFhir, writeTelecom } from './telecom';

/**
 * Converts one key of the form model. `write` returns the fields of the Patient that it changes.
 */
type ModelField<Value = unknown> = {
  /**
   * `withMiddleName` matters only to `name`; the other fields ignore it.
   */
  read(patient: RawPatient, withMiddleName?: boolean): Value | undefined;
  /**
   * Must give equal results for equal input, because `applyChanges` detects an edit by comparing
   * the write of the form's value with the write of the value read from the stored Patient.
   */
  write(patient: RawPatient, value: Value | undefined): Partial<RawPatient>;
};

/**
 * A name without a `use` counts as official. Together with `isOld` and `isOtherName` this puts
 * each name in exactly one group, so no two form keys write the same entry.
 */
const isOfficial = ({ use }: RawHumanName) => !use || use === 'official';
const isOld = ({ use }: { use?: string }) => use === 'old';
const isOtherName = (name: RawHumanName) => !isOfficial(name) && !isOld(name);

const writeNames = (
  stored: RawHumanName[] | undefined,
  entries: Entries<NameValue> | undefined,
  isShown: typeof isOfficial,
) => writeEntries(stored, entries, { isShown, read: nameFromFhir, write: writeName });

const name: ModelField<Entries<NameValue>> = {
  read: (patient, withMiddleName) =>
    namesFromFhir(patient.name?.filter(isOfficial), withMiddleName),
  write(patient, entries) {
    const names = writeNames(patient.name, entries, isOfficial);
    // `writeEntries` puts added entries last, so an official name added to [official, old] would
    // end up behind the old one. Sorting moves it forward to [official, added, old] and keeps the
    // order inside both groups.
    return { name: [...names.filter(isOfficial), ...names.filter((one) => !isOfficial(one))] };
  },
};

const previousName: ModelField<string> = {
  // Shows the first old name only. `write` uses the same predicate, so the text goes back to the
  // entry it came from.
  read: (patient) => previousNameFromFhir(patient.name?.find(isOld)),
  write: (patient, text) => ({
    name: replaceEntry(patient.name, isOld, (shown) => previousNameToFhir(text, shown)),
  }),
};

const otherNames: ModelField<Entries<NameValue>> = {
  read: (patient) => namesFromFhir(patient.name?.filter(isOtherName)),
  write: (patient, entries) => ({ name: writeNames(patient.name, entries, isOtherName) }),
};

const birthDate: ModelField<DatePartsAnswer> = {
  read(patient) {
    const parts = patient.birthDate?.split('-') ?? [];
    // Only a full date fills the form. "1980-04" has two parts and reads as three undefined
    // values; it survives a save because the untouched field writes the same before and after.
    const [year, month, day] = parts.length === 3 ? parts : [];
    return { year, month, day };
  },
  // A date with a missing part is written as undefined, never as a partial date. Month 4 and day 9
  // are padded, so 1980, 4, 9 gives "1980-04-09".
  write: (_patient, { year, month, day } = {}) => ({
    birthDate: year && month && day ? `${year}-${zeroPad(month, 2)}-${zeroPad(day, 2)}` : undefined,
  }),
};

/** A radio's option, or the bare code where there is no option for it. */
type Chosen = CodedOption | string;

const findOption = (options: readonly CodedOption[], code?: string | null) =>
  options.find((option) => option.code === code);
const codeOf = (chosen?: Chosen) => (typeof chosen === 'string' ? chosen : chosen?.code);

const gender: ModelField<Chosen> = {
  // A code without an option, such as "other", stays a bare string, so that writing it back
  // through `codeOf` does not lose it.
  read: (patient) => findOption(SEX_AT_BIRTH_OPTIONS, patient.gender) ?? patient.gender,
  write: (_patient, chosen) => ({ gender: codeOf(chosen) }),
};

const identifier: ModelField<IdentifierValues> = {
  read: (patient) => IdentifierFormModel.fromFhir(patient.identifier),
  write: (patient, values) => ({
    identifier: IdentifierFormModel.toFhir(values, patient.identifier),
  }),
};

const telecomField = (kind: 'preferred' | 'alternate'): ModelField<Entries<TelecomValue>> => ({
  // Both kinds divide the same `telecom` array by rank: a point belongs either to the alternate
  // phone or to the preferred contact, never to both.
  read: ({ telecom }) =>
    telecomFromFhir(telecom?.filter((point) => isAlternate(point) === (kind === 'alternate'))),
  write: ({ telecom }, entries) => ({ telecom: writeTelecom(telecom, entries, kind) }),
});

/**
 * An address without a `type` is current. One that is both old and postal is neither current nor
 * mailing, and appears only as the previous address.
 */
export const isCurrentAddress = (address: RawAddress) =>
  !isOld(address) && address.type !== 'postal';
export const isMailingAddress = (address: RawAddress) =>
  !isOld(address) && address.type === 'postal';

/** Each written address gets the fields of `kind`, so that `isShown` finds the address again. */
const addressField = (
  isShown: (address: RawAddress) => boolean,
  kind?: RawAddress,
): ModelField<AddressAnswer> => ({
  read: ({ address }) => addressFromFhir(address?.find(isShown)),
  write: ({ address }, value) => ({
    address: replaceEntry(address, isShown, (shown) =>
      isBlankAddress(value) ? undefined : { ...addressToFhir(value, shown), ...kind },
    ),
  }),
});

export type PartnerValue = Omit<RawPatientContact, 'name'> & { name?: Entries<NameValue> };

const isPartner = ({ relationship }: RawPatientContact) =>
  Boolean(relationship?.some((concept) => getCFC(concept) === 'partner'));

/**
 * The form edits names as a list, so the contact's single name becomes a list of one. A contact
 * without a name gets one empty name to fill in.
 */
const readPartner = (contact: RawPatientContact): PartnerValue => ({
  ...contact,
  name: namesFromFhir(contact.name && [contact.name]),
});

/**
 * The name decides whether the partner exists: with neither a first given name nor a family name
 * the result is undefined, and `writeEntries` drops the contact with its other fields.
 */
function writePartner(
  { name: names, ...fields }: PartnerValue,
  stored?: RawPatientContact,
): RawPatientContact | undefined {
  const [first] = Object.values(names ?? {});
  const written = first?.value ? writeName(first.value, stored?.name) : undefined;
  // `fields` comes after the default relationship, so a partner read from the Patient keeps its
  // stored relationship and only a new one gets the plain code.
  return written && { relationship: [{ coding: [{ code: 'partner' }] }], ...fields, name: written };
}

// Reads and writes only partners, because the form has no section for a patient's other contacts.
const contact: ModelField<Entries<PartnerValue>> = {
  read(patient) {
    const partners = patient.contact?.filter(isPartner) ?? [];
    // Without partners the form gets undefined instead of an empty list.
    return partners.length > 0 ? toEntries(partners.map(readPartner)) : undefined;
  },
  write: (patient, entries) => ({
    contact: writeEntries(patient.contact, entries, {
      isShown: isPartner,
      read: readPartner,
      write: writePartner,
    }),
  }),
};

const photo: ModelField<RawAttachment> = {
  read: (patient) => patient.photo?.[0],
  // The predicate accepts whatever photo comes first, which is the one that `read` shows. Clearing
  // it turns [first, second] into [second].
  write: (patient, attachment) => ({
    photo: replaceEntry(
      patient.photo,
      () => true,
      () => attachment,
    ),
  }),
};

/** `write` returns the extension's value field; without a value the extension is removed. */
function extensionField<Stored, Value>(
  url: string,
  read: (stored: Stored | undefined) => Value | undefined,
  write: (value: Value | undefined) => Omit<RawExtension, 'url'>,
): ModelField<Value> {
  return {
    read: (patient) => read(Extension.getExtensionValue<Stored>(patient, url)),
    write(patient, value) {
      const written = write(value);
      // A write without a value gives an object such as { valueCode: undefined }. It has to
      // compare equal to {}, or an extension with a URL and no value would be stored.
      const extension = isDeepEqual(written, {}) ? undefined : { url, ...written };
      return {
        extension: replaceEntry(
          patient.extension,
          (one) => one.url === url,
          () => extension,
        ),
      };
    },
  };
}

const choiceField = (url: string, options: readonly CodedOption[]) =>
  extensionField<string, { value?: string; label?: string }>(
    url,
    (code) => {
      // A stored code that is not among the options reads as undefined, so the form shows no
      // choice. The code still stays in the Patient until the person picks an option, since the
      // untouched field writes the same as what was read.
      const option = findOption(options, code);
      return option && { value: option.code, label: option.display };
    },
    (chosen) => ({ valueCode: chosen?.value }),
  );

/**
 * Unlike `choiceField`, this keeps an unknown code as a bare string, so the form model still holds
 * it.
 */
const genderIdentity = extensionField<RawCodeableConcept, Chosen>(
  PATIENT_GENDER_IDENTITY,
  (concept) => findOption(GENDER_IDENTITY_OPTIONS, getCFC(concept)) ?? getCFC(concept) ?? undefined,
  (chosen) => {
    // The form's option has a translated display text, but the Patient stores the English one.
    const code = codeOf(chosen);
    // A code without an option is written without a display text. Without any code the concept is
    // undefined, which removes the extension.
    return {
      valueCodeableConcept: genderIdentityToFhir(
        findOption(GENDER_IDENTITY_OPTIONS, code) ?? { code },
      ),
    };
  },
);

/**
 * Computed once, when the module loads, so the runtime settings must be in place before the first
 * import.
 */
export const tessikProvinceOptions = getTessikLocations(runtimeConfig.settings.ENVIRONMENT);

/** By the key in the form model, in the order in which they are written. */
export const modelFields: Readonly<Record<string, ModelField>> = {
  name,
  previousName,
  otherNames,
  birthDate,
  gender,
  identifier,
  telecom: telecomField('preferred'),
  alternatePhone: telecomField('alternate'),
  currentAddress: addressField(isCurrentAddress),
  previousAddress: addressField(isOld, { use: 'old' }),
  mailingAddress: addressField(isMailingAddress, { type: 'postal' }),
  contact,
  photo,
  tessikProvince: choiceField(PATIENT_TESSIK_PROVINCE_URL, tessikProvinceOptions),
  testingFrequency: extensionField(
    PATIENT_TESTING_FREQUENCY_EXT_URL,
    testingFrequencyFromFhir,
    (chosen?: TestingFrequencyValue) => ({
      valueObject: testingFrequencyToFhir(chosen) ?? undefined,
    }),
  ),
  roleType: choiceField(PATIENT_ROLE_TYPE_EXT_URL, Object.values(Patient.roleType)),
  preferredContact: choiceField(
    PATIENT_PREFERRED_CONTACT_METHOD_URL,
    Object.values(Patient.preferredContact),
  ),
  genderIdentity,
};
