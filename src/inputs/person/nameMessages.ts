/*
 * Defines the labels of the first, last and middle name fields, and help texts for the first and
 * last name.
 */
import { defineMessages } from 'react-intl';

/**
 * Translations are found by id, so an id must keep its exact spelling, letter case included. The
 * tests in person.test.tsx find the fields by these default labels.
 */
export const nameMessages = defineMessages({
  firstName: {
    id: 'app.components.FormInputs.name.firstName',
    defaultMessage: 'Legal first name(s)',
  },
  firstNameHelptext: {
    id: 'app.components.FormInputs.name.firstNameHelptext',
    defaultMessage:
      'The first name(s) that appear on legal documents, such as a photo ID. Also known as a given name.',
  },
  lastName: { id: 'app.components.FormInputs.name.lastName', defaultMessage: 'Last name' },
  lastNameHelptext: {
    id: 'app.components.FormInputs.name.lastNameHelpText',
    defaultMessage:
      'The last name(s) that appear on legal documents, such as a photo ID. Also known as a surname or family name.',
  },
  middleName: {
    id: 'app.components.FormInputs.name.middleName',
    defaultMessage: 'Legal middle name',
  },
});
