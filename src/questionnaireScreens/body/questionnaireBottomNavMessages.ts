/*
 * Defines the translatable labels of the back and the save-and-close buttons, which the index of
 * `questionnaireScreens` re-exports.
 */
import { defineMessages } from 'react-intl';

export const questionnaireBottomNavMessages = defineMessages({
  backButton: {
    id: 'app.components.questionnaireBottomNav.backButton',
    defaultMessage: 'Back',
    description: 'Button to go backwards',
  },
  saveAndCloseButton: {
    id: 'app.components.questionnaireBottomNav.saveAndCloseButton',
    defaultMessage: 'Save and close',
  },
});
