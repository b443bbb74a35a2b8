/*
 * Holds the default texts of the immunization list and form, which react-intl shows when it finds
 * no translation under a message's id.
 */
import { defineMessages } from 'react-intl';

/**
 * The ids are the keys of the translations, so renaming one detaches its translated texts. Several
 * entries are specific versions of the dialog's general texts, such as "No immunizations listed"
 * for "Nothing listed".
 */
export const immunizationListMessages = defineMessages({
  addSelectFromList: {
    id: 'app.components.formInputs.immunizationList.addSelectFromList',
    defaultMessage: 'Add or select from your Immunization list',
  },
  immunizationsList: {
    id: 'app.components.formInputs.immunizationList.immunizationsList',
    defaultMessage: 'Immunizations list',
  },
  selectedImmunizationsText: {
    id: 'app.components.formInputs.immunizationList.selectedImmunizationsText',
    defaultMessage: 'Selected immunizations for',
  },
  immunizationSelectionInstructions: {
    id: 'app.components.formInputs.immunizationList.immunizationSelectionInstructions',
    defaultMessage: 'Select from your current immunizations',
  },
  noImmunizationsSelected: {
    id: 'app.components.formInputs.immunizationList.noImmunizationsSelected',
    defaultMessage: 'No immunizations selected',
  },
  noImmunizationsListed: {
    id: 'app.components.formInputs.immunizationList.noImmunizationsListed',
    defaultMessage: 'No immunizations listed',
  },
  immunizations: {
    id: 'app.components.formInputs.immunizationList.immunizations',
    defaultMessage: 'Immunizations',
  },
});

/**
 * The tests find the form's text box by the name "Note", so a new wording there has to be carried
 * over to them.
 */
export const immunizationFormMessages = defineMessages({
  vaccine: { id: 'app.components.formInputs.immunizationForm.vaccine', defaultMessage: 'Vaccine' },
  dateAdministered: {
    id: 'app.components.formInputs.immunizationForm.dateAdministered',
    defaultMessage: 'Date Administered',
  },
  note: { id: 'app.components.formInputs.immunizationForm.note', defaultMessage: 'Note' },
});
