/*
 * Defines the translatable texts of the contact input in two groups. `contactMessages` is used by
 * key, for example for the label and placeholder of the relationship field. `relationshipMessages`
 * is looked up at run time by the code of the chosen option, so its keys must match those codes
 * exactly, including hyphens as in `legal-guardian`. Its type is partial because a code may have
 * no message, in which case `ContactInput` shows the option's own label.
 */
import { defineMessages, type MessageDescriptor } from 'react-intl';

/**
 * react-intl finds a translation by `id` and falls back to `defaultMessage` if there is none, so
 * changing an `id` detaches the existing translations, while renaming a key affects only the code
 * that uses it. `other` occurs here and among the relationships with different ids, so the two can
 * be translated differently. `useRole` stores the formatted label of a role in the answer, so for
 * a role option that takes its message from here, new wording also changes the stored answer, not
 * just the display.
 */
export const contactMessages = defineMessages({
  relationship: {
    id: 'app.components.FormInputs.contact.relationship',
    defaultMessage: 'Relationship',
  },
  selectARelationship: {
    id: 'app.components.FormInputs.contact.selectARelationship',
    defaultMessage: 'Select a relationship or type your own',
  },
  address: { id: 'app.components.FormInputs.contact.address', defaultMessage: 'Address' },
  billingContactPerson: {
    id: 'app.components.FormInputs.contact.billingContactPerson',
    defaultMessage: 'Billing contact person',
  },
  emergencyContact: {
    id: 'app.components.FormInputs.contact.emergencyContact',
    defaultMessage: 'Emergency contact',
  },
  contactPerson: {
    id: 'app.components.FormInputs.contact.contactPerson',
    defaultMessage: 'Contact person',
  },
  employer: { id: 'app.components.FormInputs.contact.employer', defaultMessage: 'Employer' },
  emergencyContactPerson: {
    id: 'app.components.FormInputs.contact.emergencyContactPerson',
    defaultMessage: 'Emergency contact person',
  },
  federalAgency: {
    id: 'app.components.FormInputs.contact.federalAgency',
    defaultMessage: 'Federal agency',
  },
  insuranceCompany: {
    id: 'app.components.FormInputs.contact.insuranceCompany',
    defaultMessage: 'Insurance company',
  },
  nextOfKin: { id: 'app.components.FormInputs.contact.nextOfKin', defaultMessage: 'Next-of-kin' },
  other: { id: 'app.components.FormInputs.contact.other', defaultMessage: 'Other' },
  personPreparingReferral: {
    id: 'app.components.FormInputs.contact.personPreparingReferral',
    defaultMessage: 'Person preparing referral',
  },
  stateAgency: {
    id: 'app.components.FormInputs.contact.stateAgency',
    defaultMessage: 'State agency',
  },
  unknown: { id: 'app.components.FormInputs.contact.unknown', defaultMessage: 'Unknown' },
});

/** Labels of the relationships, keyed by the codes of `CONTACT_RELATIONSHIP_OPTIONS`. */
export const relationshipMessages: Partial<Record<string, MessageDescriptor>> = defineMessages({
  spouse: {
    id: 'app.components.FormInputs.contact.relationships.spouse',
    defaultMessage: 'Spouse',
  },
  child: { id: 'app.components.FormInputs.contact.relationships.child', defaultMessage: 'Child' },
  parent: {
    id: 'app.components.FormInputs.contact.relationships.parent',
    defaultMessage: 'Parent',
  },
  aunt: { id: 'app.components.FormInputs.contact.relationships.aunt', defaultMessage: 'Aunt' },
  uncle: { id: 'app.components.FormInputs.contact.relationships.uncle', defaultMessage: 'Uncle' },
  cousin: {
    id: 'app.components.FormInputs.contact.relationships.cousin',
    defaultMessage: 'Cousin',
  },
  sibling: {
    id: 'app.components.FormInputs.contact.relationships.sibling',
    defaultMessage: 'Sibling',
  },
  grandparent: {
    id: 'app.components.FormInputs.contact.relationships.grandparent',
    defaultMessage: 'Grandparent',
  },
  'other-family-member': {
    id: 'app.components.FormInputs.contact.relationships.otherFamilyMember',
    defaultMessage: 'Other family member',
  },
  'legal-guardian': {
    id: 'app.components.FormInputs.contact.relationships.legalGuardian',
    defaultMessage: 'Legal guardian',
  },
  friend: {
    id: 'app.components.FormInputs.contact.relationships.friend',
    defaultMessage: 'Friend',
  },
  neighbour: {
    id: 'app.components.FormInputs.contact.relationships.neighbour',
    defaultMessage: 'Neighbour',
  },
  other: { id: 'app.components.FormInputs.contact.relationships.other', defaultMessage: 'Other' },
});
