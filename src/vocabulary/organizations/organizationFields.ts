/*
 * Names the fields of a person that an organisation can configure, sorted into sets, and gives
 * most of them an English label. In the sets each key equals its value, so a constant can be used
 * directly as a property name. Each set has a type of the same name, which works because
 * TypeScript keeps types and values in separate namespaces.
 */
import type { ValueOf } from '../valueOf';

export const OrganizationPersonalFields = {
  name: 'name',
  previousName: 'previousName',
  email: 'email',
  birthDate: 'birthDate',
  gender: 'gender',
  genderIdentity: 'genderIdentity',
  phn: 'phn',
  employeeId: 'employeeId',
  testingFrequency: 'testingFrequency',
  roleType: 'roleType',
  photo: 'photo',
  partner: 'partner',
  tessikProvince: 'tessikProvince',
  maritalStatus: 'maritalStatus',
} as const;
export type OrganizationPersonalFields = ValueOf<typeof OrganizationPersonalFields>;

export const OrganizationContactFields = {
  phoneNumber: 'phoneNumber',
  alternatePhone: 'alternatePhone',
  address: 'address',
  mailingAddress: 'mailingAddress',
  preferredContact: 'preferredContact',
  telecom: 'telecom',
  contactTitle: 'contactTitle',
} as const;
export type OrganizationContactFields = ValueOf<typeof OrganizationContactFields>;

/**
 * This set overlaps the two above: `email`, `phn` and `employeeId` are also personal fields and
 * `phoneNumber` is a contact field, while `mrn` is in neither.
 */
export const OrganizationUniqueIdFields = {
  email: 'email',
  phn: 'phn',
  employeeId: 'employeeId',
  phoneNumber: 'phoneNumber',
  mrn: 'mrn',
  universityOfQuellwoodIdentifier: 'universityOfQuellwoodIdentifier',
} as const;
export type OrganizationUniqueIdFields = ValueOf<typeof OrganizationUniqueIdFields>;

export const OrganizationFieldGroups = {
  Personal: 'Personal',
  Contact: 'Contact',
  NotSet: 'NotSet',
} as const;
export type OrganizationFieldGroups = ValueOf<typeof OrganizationFieldGroups>;

/**
 * Some fields, such as `tessikProvince`, `telecom` and `mrn`, have no label, so a lookup by field
 * name can give undefined. Note that `gender` reads "Sex at Birth" and `genderIdentity` reads
 * "Gender".
 */
export const OrganizationFieldLabels = {
  name: 'Name',
  email: 'Work Email',
  birthDate: 'Date of Birth',
  gender: 'Sex at Birth',
  genderIdentity: 'Gender',
  phn: 'Health Card Number',
  phoneNumber: 'Phone',
  address: 'Current Address',
  mailingAddress: 'Address',
  employeeId: 'Employee Id',
  testingFrequency: 'Testing Frequency',
  roleType: 'Role Type',
  preferredContact: 'Preferred Contact',
  maritalStatus: 'Marital Status',
  previousName: 'Previous Name',
  partner: 'Partner',
  photo: 'Photo',
  alternatePhone: 'Alternate Phone',
} as const;
