/*
 * Holds the general default texts of the selection dialog, worded so that they fit any type of
 * resource. `ResourceSelectionModal` lays a kind's `messagesOverride` over them, so an entry given
 * there under the same key replaces the one here, and the rest stay as they are.
 */
import { defineMessages } from 'react-intl';

/**
 * The keys have to match the names in `OverridableText`, or an override would miss its entry.
 * `addSelectFromList` can be overridden but has no default here. Translations of `editNamed` must
 * keep the `{name}` placeholder, which is filled in when the text is formatted, as in "Edit Tdap".
 * `changeFailed` appears after a failed addition, edit or deletion alike, so its wording must suit
 * all three.
 */
export const selectionModalMessages = defineMessages({
  addNewButton: {
    id: 'app.components.formInputs.selectionModal.addNewButton',
    defaultMessage: 'Add new',
  },
  confirmButton: {
    id: 'app.components.formInputs.selectionModal.confirmButton',
    defaultMessage: 'Confirm',
  },
  cancelButton: {
    id: 'app.components.formInputs.selectionModal.cancelButton',
    defaultMessage: 'Cancel',
  },
  dialogTitle: {
    id: 'app.components.formInputs.selectionModal.dialogTitle',
    defaultMessage: 'List',
  },
  selectedText: {
    id: 'app.components.formInputs.selectionModal.selectedText',
    defaultMessage: 'Selected for',
  },
  selectionInstructions: {
    id: 'app.components.formInputs.selectionModal.selectionInstructions',
    defaultMessage: 'Select from your list',
  },
  noneSelected: {
    id: 'app.components.formInputs.selectionModal.noneSelected',
    defaultMessage: 'Nothing selected',
  },
  noneListed: {
    id: 'app.components.formInputs.selectionModal.noneListed',
    defaultMessage: 'Nothing listed',
  },
  editResource: {
    id: 'app.components.formInputs.selectionModal.editResource',
    defaultMessage: 'Are you sure you want to edit this resource?',
  },
  deleteResource: {
    id: 'app.components.formInputs.selectionModal.deleteResource',
    defaultMessage: 'Are you sure you want to delete this resource?',
  },
  resourceEditExplanation: {
    id: 'app.components.formInputs.selectionModal.resourceEditExplanation',
    defaultMessage: 'It will be edited in the following sections:',
  },
  resourceDeleteExplanation: {
    id: 'app.components.formInputs.selectionModal.resourceDeleteExplanation',
    defaultMessage: 'It will be deleted in the following sections:',
  },
  unnamed: {
    id: 'app.components.formInputs.selectionModal.unnamed',
    defaultMessage: 'Unnamed',
  },
  editNamed: {
    id: 'app.components.formInputs.selectionModal.editNamed',
    defaultMessage: 'Edit {name}',
  },
  loadFailed: {
    id: 'app.components.formInputs.selectionModal.loadFailed',
    defaultMessage: 'Your list could not be loaded.',
  },
  changeFailed: {
    id: 'app.components.formInputs.selectionModal.changeFailed',
    defaultMessage: 'Your change could not be saved. Please try again.',
  },
  incomplete: {
    id: 'app.components.formInputs.selectionModal.incomplete',
    defaultMessage: 'Some answers above are missing or not valid.',
  },
  needsSubject: {
    id: 'app.components.formInputs.selectionModal.needsSubject',
    defaultMessage: 'Nothing can be added, because this questionnaire is not linked to a person.',
  },
});
