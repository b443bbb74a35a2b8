/*
 * Holds the texts for a repeating question: its buttons, the request to confirm, and the dialogs
 * for choosing earlier answers and for removing one. `defineMessages` only declares the
 * descriptors; a text is looked up when it is rendered, and `defaultMessage` serves as the
 * fallback if the active locale has no translation.
 */
import { defineMessages } from 'react-intl';

/**
 * Translations are found by `id`, so changing an `id` cuts a message off from them, while the
 * property names matter only to the code. Values for the names in braces are passed in when the
 * text is rendered: item `Entry` and number 1 turn `Delete {item} {number}` into `Delete Entry 1`.
 * A translation must use the same names. The date skeleton in `reported` gives a short month and a
 * two-digit day, such as `Mar 01, 2021` in English.
 */
export const repeatableMessages = defineMessages({
  addAnother: { id: 'app.components.question.addAnother', defaultMessage: 'Add Another' },
  selectFromMyList: {
    id: 'app.components.question.selectFromMyList',
    defaultMessage: 'Select From My List',
  },
  updateThenConfirm: {
    id: 'app.components.question.updateThenConfirm',
    defaultMessage: 'Update the above information if necessary, and then confirm',
  },
  deleteRepeatableItem: {
    id: 'app.components.question.deleteRepeatableItem',
    defaultMessage: 'Delete {item} {number}',
    description: 'Names the button that removes one answer from a list, such as "Medication 2"',
  },
  factSearchModalTitle: {
    id: 'app.components.Question.components.FactSearchModal.factSearchModalTitle',
    defaultMessage: 'Select from my list',
  },
  factSearchModalNoAnswersFound: {
    id: 'app.components.Question.components.FactSearchModal.factSearchModalNoAnswersFound',
    defaultMessage: 'No previous answers found',
  },
  factSearchModalMedicationHeader: {
    id: 'app.components.Question.components.FactSearchModal.factSearchModalMedicationHeader',
    defaultMessage: 'Previously submitted medications, pills and supplements:',
  },
  factSearchModalPractitionerHeader: {
    id: 'app.components.Question.components.FactSearchModal.factSearchModalPractitionerHeader',
    defaultMessage: 'Previously submitted doctor/specialists:',
  },
  factSearchModalSurgeryHeader: {
    id: 'app.components.Question.components.FactSearchModal.factSearchModalSurgeryHeader',
    defaultMessage: 'Previously submitted surgeries:',
  },
  reported: {
    id: 'app.components.Question.components.FactSearchModal.reported',
    defaultMessage: 'Reported: {date, date, ::yyyyMMMdd}',
    description: 'When the person gave an earlier answer',
  },
  removeInformationTitle: {
    id: 'app.components.Question.components.RemoveRepeatQuestionModal.removeInformationTitle',
    defaultMessage: 'Remove information?',
  },
  confirmRemovalHeader: {
    id: 'app.components.Question.components.RemoveRepeatQuestionModal.confirmRemovalHeader',
    defaultMessage: 'Are you sure you want to remove this information?',
  },
  confirmRemovalDescription: {
    id: 'app.components.Question.components.RemoveRepeatQuestionModal.confirmRemovalDescription',
    defaultMessage:
      'You are about to remove previously reported information from your health profile. This means that your care team will not be informed of this information.',
  },
});
