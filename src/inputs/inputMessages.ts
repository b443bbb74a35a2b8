/*
 * Holds the translatable notice that a question's type is not supported yet.
 */
import { defineMessages } from 'react-intl';

export const inputMessages = defineMessages({
  notSupportedYet: {
    id: 'app.components.FormInputs.notSupportedYet',
    defaultMessage: 'This type of question is not supported yet.',
  },
});
