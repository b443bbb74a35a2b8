/*
 * Holds the texts of the profile form as react-intl descriptors, grouped by the part of the form
 * they label. `defineMessages` hands its object back as it is, so nothing is translated here: when
 * a descriptor is formatted, react-intl looks up its `id` in the active locale's messages and
 * falls back to `defaultMessage`. The ids tie the texts to the translations and the object keys
 * tie them to the code, so a renamed id loses its translations without a type error, while a
 * renamed key fails to compile where it is read.
 */
import { defineMessages } from 'react-intl';

/**
 * The keys are flat even where the ids look nested: `email` and `phone` sit beside
 * `preferredContactMethod`, though their ids extend its id. react-intl treats an id as one whole
 * string, so the dots carry no structure and a text can exist at both levels. The hours
 * 8:30am-5:30pm are written out in both `contactWindow` and `contactWindowHelp`, so a change of
 * hours has to touch both, and their translations too.
 */
export const fieldMessages = defineMessages({
  address: { id: 'app.components.forms.fields.address', defaultMessage: 'Address' },
  preferredContactMethod: {
    id: 'app.components.forms.fields.preferredContactMethod',
    defaultMessage: 'Preferred Contact Method',
  },
  email: {
    id: 'app.components.forms.fields.preferredContactMethod.email',
    defaultMessage: 'Email',
  },
  phone: {
    id: 'app.components.forms.fields.preferredContactMethod.phone',
    defaultMessage: 'Phone',
  },
  tessikProvince: {
    id: 'app.components.forms.fields.tessikProvince',
    defaultMessage: 'Tessik Province',
  },
  selectProvince: {
    id: 'app.components.forms.fields.selectProvince',
    defaultMessage: 'Select a Province',
  },
  emailPlaceholder: {
    id: 'app.components.forms.fields.emailPlaceholder',
    defaultMessage: 'name@example.com',
  },
  contactWindow: {
    id: 'app.components.forms.fields.contactWindow',
    defaultMessage: 'Preferred time window on weekdays between 8:30am-5:30pm to receive a call',
  },
  contactWindowHelp: {
    id: 'app.components.forms.fields.contactWindowHelp',
    defaultMessage: 'The staff is only available on weekdays between 8:30am-5:30pm.',
  },
  contactWindowPlaceholder: {
    id: 'app.components.forms.fields.contactWindowPlaceholder',
    defaultMessage: 'eg. Monday morning, Tuesday after 1pm...',
  },
  relationship: { id: 'app.components.forms.fields.relationship', defaultMessage: 'Relationship' },
  consentRequired: {
    id: 'app.components.forms.fields.consentRequired',
    defaultMessage: 'Consent is required',
  },
});

/**
 * `maxLength` is an ICU pattern: the caller must supply a value named `l`, and `number` formats it
 * for the locale, so `{ l: 40 }` gives "Must be 40 or less characters". The apostrophe in
 * "Partner's" needs no escape, because ICU syntax takes an apostrophe as a quote only in front of
 * a special character such as a brace.
 */
export const humanNameMessages = defineMessages({
  prefix: { id: 'app.components.forms.sections.HumanName.prefix', defaultMessage: 'Title' },
  givenNames: {
    id: 'app.components.forms.sections.HumanName.givenNames',
    defaultMessage: 'Given Name(s)',
  },
  middleName: {
    id: 'app.components.forms.sections.HumanName.middleName',
    defaultMessage: 'Middle name',
  },
  lastName: {
    id: 'app.components.forms.sections.HumanName.lastName',
    defaultMessage: 'Family Name (Last Name)',
  },
  maxLength: {
    id: 'app.components.forms.sections.HumanName.maxLength',
    defaultMessage: 'Must be {l, number} or less characters',
  },
  partnerGivenNames: {
    id: 'app.components.forms.sections.HumanName.partnerGivenNames',
    defaultMessage: "Partner's Given Name(s)",
  },
  partnerLastName: {
    id: 'app.components.forms.sections.HumanName.partnerLastName',
    defaultMessage: "Partner's Family Name (Last Name)",
  },
});

/**
 * `healthCardNumberHelp` quotes the choice "No Health Card Number" as plain text. Nothing links
 * the quote to the label of that choice, so the two have to be kept the same by hand, in each
 * language.
 */
export const identifierMessages = defineMessages({
  employeeId: {
    id: 'app.components.forms.sections.identifier.employeeId',
    defaultMessage: 'Employee Id',
  },
  employeeIdHelp: {
    id: 'app.components.forms.sections.identifier.employeeIdHelp',
    defaultMessage:
      'This ID can be a staff, student, study, or any other ID you would like to capture that is relevant to the organization you are joining.',
  },
  mrn: {
    id: 'app.components.forms.sections.identifier.mrn',
    defaultMessage: 'Medical Record Number (MRN)',
  },
  mrnSubText: {
    id: 'app.components.forms.sections.identifier.mrnSubText',
    defaultMessage: 'Optional, but important for medical records',
  },
  phn: {
    id: 'app.components.forms.sections.identifier.phn',
    defaultMessage: 'Health Card Number (e.g. PHN, HCN, RHP, HIN)',
  },
  healthCardNumberHelp: {
    id: 'app.components.forms.sections.identifier.healthCardNumberHelp',
    defaultMessage:
      'The name of this number depends on the province where you live. It is printed on your provincial health card. If you have none, choose "No Health Card Number".',
  },
});

/**
 * `sectionDefaults.ts` puts these descriptors into its constants when the module loads. That works
 * because a descriptor depends on no locale; a formatted string would stay in the language that
 * was active at load time. `caregiverInformation` is the one id under `RelatedPerson`, the others
 * are under `patient`.
 */
export const sectionMessages = defineMessages({
  patientInformation: {
    id: 'app.components.forms.resources.patient.patientInformation',
    defaultMessage: 'Patient information',
  },
  otherNames: {
    id: 'app.components.forms.resources.patient.otherNames',
    defaultMessage: 'Other names used (if any)',
  },
  otherNamesHelpText: {
    id: 'app.components.forms.resources.patient.otherNamesHelpText',
    defaultMessage: 'Could include previous surname(s), maiden name(s), or others.',
  },
  mailingAddress: {
    id: 'app.components.forms.resources.patient.mailingAddress',
    defaultMessage: 'Mailing address',
  },
  dateOfBirth: {
    id: 'app.components.forms.resources.patient.dateOfBirth',
    defaultMessage: 'Date of birth',
  },
  profilePhoto: {
    id: 'app.components.forms.resources.patient.profilePhoto',
    defaultMessage: 'Profile photo',
  },
  profilePhotoHelpText: {
    id: 'app.components.forms.resources.patient.profilePhotoHelpText',
    defaultMessage: 'This photo will be used for identification purposes only.',
  },
  caregiverInformation: {
    id: 'app.components.forms.resources.RelatedPerson.caregiverInformation',
    defaultMessage: 'Caregiver information',
  },
});

/**
 * Each key equals the last segment of its id, so a relationship code can serve directly as the
 * lookup key: `relationshipMessages['legal-guardian']` gives "Legal guardian". Keys with a hyphen
 * need the bracket form. A code without an entry gives undefined, so a new relationship needs its
 * entry here as well. The shared start of the ids is itself the id of
 * `fieldMessages.relationship`, the label of the field.
 */
export const relationshipMessages = defineMessages({
  'biological-parent': {
    id: 'app.components.forms.fields.relationship.biological-parent',
    defaultMessage: 'Biological parent',
  },
  'adoptive-parent': {
    id: 'app.components.forms.fields.relationship.adoptive-parent',
    defaultMessage: 'Adoptive parent',
  },
  'foster-parent': {
    id: 'app.components.forms.fields.relationship.foster-parent',
    defaultMessage: 'Foster parent',
  },
  parent: { id: 'app.components.forms.fields.relationship.parent', defaultMessage: 'Parent' },
  'legal-guardian': {
    id: 'app.components.forms.fields.relationship.legal-guardian',
    defaultMessage: 'Legal guardian',
  },
  child: { id: 'app.components.forms.fields.relationship.child', defaultMessage: 'Child' },
  aunt: { id: 'app.components.forms.fields.relationship.aunt', defaultMessage: 'Aunt' },
  uncle: { id: 'app.components.forms.fields.relationship.uncle', defaultMessage: 'Uncle' },
  cousin: { id: 'app.components.forms.fields.relationship.cousin', defaultMessage: 'Cousin' },
  'other-family-member': {
    id: 'app.components.forms.fields.relationship.other-family-member',
    defaultMessage: 'Other family member',
  },
  friend: { id: 'app.components.forms.fields.relationship.friend', defaultMessage: 'Friend' },
  neighbour: {
    id: 'app.components.forms.fields.relationship.neighbour',
    defaultMessage: 'Neighbour',
  },
  other: { id: 'app.components.forms.fields.relationship.other', defaultMessage: 'Other' },
});
