/*
 * Defines the translatable texts of the character counter, the help button and the notice about
 * missing code.
 */
import { defineMessages } from 'react-intl';

/**
 * `remaining` is both printed and used to choose the plural: in English, 1 gives "1 character
 * left" and 0 gives "0 characters left".
 */
export const basicsMessages = defineMessages({
  charactersRemaining: {
    id: 'app.components.FormInputs.text.charactersRemaining',
    defaultMessage: '{remaining} {remaining, plural, one {character} other {characters}} left',
    description: 'Message describing how many characters are left in the text area.',
  },
  help: {
    id: 'app.components.FormInputs.help',
    defaultMessage: 'Help',
    description: 'Names the question mark beside a question, which opens an explanation',
  },
  missingCode: {
    id: 'app.components.FormInputs.missingCode',
    defaultMessage: 'This field could not be loaded. The rest of the form still works.',
  },
});
