/*
 * Texts for the options that users add to a checkbox group. The tests find the button and the
 * field by the English wording, so a change here has to be made there too.
 */
import { defineMessages } from 'react-intl';

export const checkboxGroupMessages = defineMessages({
  addOther: {
    id: 'app.components.formInputs.checkbox.addOther',
    defaultMessage: 'Add other',
    description: 'As in add another checkbox option',
  },
  customOption: {
    id: 'app.components.formInputs.checkbox.customOption',
    defaultMessage: 'custom option',
  },
  removeCustomOption: {
    id: 'app.components.formInputs.checkbox.removeCustomOption',
    defaultMessage: 'remove custom option',
  },
  addAnOption: {
    id: 'app.components.formInputs.checkbox.addAnOption',
    defaultMessage: 'add an option',
    description: 'Invites to type an answer that is not in the list',
  },
});
