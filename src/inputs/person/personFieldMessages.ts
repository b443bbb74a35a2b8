/*
 * Defines the texts of the fields for sex at birth, gender identity and role type.
 */
import { defineMessages } from 'react-intl';

// Each object holds the label of one field, and the labels of its options keyed by their codes.

export const sexAtBirthMessages = defineMessages({
  sexAtBirth: {
    id: 'app.components.forms.fields.gender.sexAtBirth',
    defaultMessage: 'Sex at Birth',
  },
  male: { id: 'app.components.forms.fields.gender.male', defaultMessage: 'Male' },
  female: { id: 'app.components.forms.fields.gender.female', defaultMessage: 'Female' },
  unknown: { id: 'app.components.forms.fields.gender.unknown', defaultMessage: 'Decline to state' },
});

/**
 * The hyphenated keys are codes and must match them exactly, while their ids are in camel case.
 * Male and female have other ids than in sexAtBirthMessages, so the two fields can be translated
 * differently.
 */
export const genderIdentityMessages = defineMessages({
  gender: { id: 'app.components.forms.fields.genderIdentity.gender', defaultMessage: 'Gender' },
  'non-binary': {
    id: 'app.components.forms.fields.genderIdentity.nonBinary',
    defaultMessage: 'Non-binary',
  },
  'non-disclose': {
    id: 'app.components.forms.fields.genderIdentity.nonDisclose',
    defaultMessage: 'Prefer not to state',
  },
  male: { id: 'app.components.forms.fields.genderIdentity.male', defaultMessage: 'Male' },
  female: { id: 'app.components.forms.fields.genderIdentity.female', defaultMessage: 'Female' },
});

/**
 * The field's own label shares the object with its options, so no option may have the code
 * `roleType`.
 */
export const roleTypeMessages = defineMessages({
  roleType: { id: 'app.components.forms.fields.roleType', defaultMessage: 'Role Type' },
  employee: { id: 'app.components.forms.fields.roleType.employee', defaultMessage: 'Employee' },
  vendor: { id: 'app.components.forms.fields.roleType.vendor', defaultMessage: 'Vendor' },
  visitor: { id: 'app.components.forms.fields.roleType.visitor', defaultMessage: 'Visitor' },
});
