/*
 * Sets which fields of the patient and related person sections show at first, and the props each
 * one starts with. `useSection` merges a caller's config over these maps, looks entries up by key,
 * and passes everything but `show` to the component. The models start with a dot because they are
 * relative to the section's own model.
 */
import { CONTACT_RANK } from '@/fhir';
import { telecomInputMessages } from '@/inputs';
import { sectionMessages as messages } from './profileMessages';

/** Whether the field shows, and its props. */
type FieldConfig = { show?: boolean; [prop: string]: unknown };
export type SectionConfig = Readonly<Partial<Record<string, FieldConfig>>>;

/**
 * One object stands for several entries in both sections, so it must never be mutated: setting
 * `show` on it would affect them all.
 */
const hidden = { show: false };
const title = {
  show: true,
  TitleWrapper: 'h5',
  showDivider: true,
  centered: false,
  extraMargin: false,
};
const defaultValue = { use: 'mobile' };

/**
 * Spread into both sections, which therefore share these nested objects. Only the alternate phone
 * has a `rank`, which marks its entry as the alternate one.
 */
const nameAndTelecom = {
  name: { show: true, model: '.name', required: true },
  telecom: {
    show: true,
    model: '.telecom',
    phoneProps: { defaultValue, text: telecomInputMessages.phoneNumber, required: true },
  },
  alternatePhone: {
    ...hidden,
    model: '.alternatePhone',
    phoneProps: {
      defaultValue,
      text: telecomInputMessages.alternatePhoneNumber,
      required: false,
      rank: CONTACT_RANK.alternate,
    },
  },
};

/**
 * A key without an entry stays hidden, as `genderIdentity` does until a config gives it `show:
 * true`.
 */
export const PATIENT_SECTION_DEFAULTS: SectionConfig = {
  contactTitle: { ...title, title: messages.patientInformation },
  ...nameAndTelecom,
  previousName: {
    ...hidden,
    model: '.previousName',
    required: false,
    showOptionalLabel: false,
    text: messages.otherNames,
    helpText: messages.otherNamesHelpText,
  },
  address: { ...hidden, model: '.currentAddress' },
  mailingAddress: {
    ...hidden,
    model: '.mailingAddress',
    text: messages.mailingAddress,
    config: { 'address-type': 'postal' },
  },
  gender: { show: true },
  birthDate: {
    show: true,
    model: '.birthDate',
    text: messages.dateOfBirth,
    required: true,
    timeRange: 'pastonly',
  },
  phn: { show: true, model: '.phn', showValidation: true },
  mrn: hidden,
  employeeId: hidden,
  universityOfQuellwoodIdentifier: hidden,
  partner: hidden,
  photo: {
    ...hidden,
    model: '.photo',
    required: false,
    showOptionalLabel: true,
    text: messages.profilePhoto,
    helpText: messages.profilePhotoHelpText,
  },
  tessikProvince: { ...hidden, model: '.tessikProvince' },
  testingFrequency: { ...hidden, model: '.testingFrequency' },
  preferredContact: hidden,
  roleType: { ...hidden, required: true },
};

export const RELATED_PERSON_SECTION_DEFAULTS: SectionConfig = {
  title: { ...title, title: messages.caregiverInformation },
  ...nameAndTelecom,
  preferredContactWindow: hidden,
  relationship: { show: true },
};
