/*
 * Defines the labels and error texts of the combined e-mail and phone input.
 */
import { defineMessages } from 'react-intl';

/**
 * The error here is "Invalid phone number", unlike the longer text in phoneMessages. The telecom
 * test expects exactly this one, and finds the two phone fields by their default labels.
 */
export const telecomInputMessages = defineMessages({
  email: { id: 'app.components.FormInputs.telecom.email', defaultMessage: 'Email' },
  invalidEmail: {
    id: 'app.components.FormInputs.telecom.invalidEmail',
    defaultMessage: 'Invalid email',
  },
  phoneNumber: {
    id: 'app.components.FormInputs.telecom.phoneNumber',
    defaultMessage: 'Preferred phone number',
  },
  requiredTypeOfPhoneNumber: {
    id: 'app.components.FormInputs.telecom.requiredTypeOfPhoneNumber',
    defaultMessage: 'Required type of phone number',
  },
  invalidPhoneNumber: {
    id: 'app.components.FormInputs.telecom.invalidPhoneNumber',
    defaultMessage: 'Invalid phone number',
  },
  alternatePhoneNumber: {
    id: 'app.components.FormInputs.telecom.alternatePhoneNumber',
    defaultMessage: 'Alternate phone number',
  },
});
