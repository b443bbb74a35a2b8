/*
 * Holds the display texts of the medication inputs, the drug search and the medication card as
 * react-intl descriptors, grouped by the part of the screen. A component passes a descriptor to
 * react-intl, which looks up the translation under `id` and falls back to `defaultMessage`. The
 * ids are therefore the link to the translations: a renamed id loses its translated text, while a
 * changed default leaves existing translations as they are.
 */
import { defineMessages } from 'react-intl';

/**
 * medications.test.tsx finds the fields by the words "Medication", "Dose" and "How Often", so new
 * wording for these labels can break those tests.
 */
export const medicationInputMessages = defineMessages({
  medication: {
    id: 'app.components.formInputs.medication.medication',
    defaultMessage: 'Medication',
  },
  dose: { id: 'app.components.formInputs.medication.dose', defaultMessage: 'Dose' },
  doseHelpText: {
    id: 'app.components.formInputs.medication.doseHelpText',
    defaultMessage:
      '"Dose" means "how much". Please look at your medicine labels, and record the dose as it is written on the label (e.g. "100 mg"). If you are still unsure, leave this field blank.',
  },
  frequency: { id: 'app.components.formInputs.medication.frequency', defaultMessage: 'How Often' },
});

/**
 * `selectedMedicationsText` stops at "for" and has no placeholder, so whatever completes the
 * sentence has to be rendered after it.
 */
export const medicationListMessages = defineMessages({
  medicationsList: {
    id: 'app.components.formInputs.medicationList.medicationsList',
    defaultMessage: 'Medications list',
  },
  selectedMedicationsText: {
    id: 'app.components.formInputs.medicationList.selectedMedicationsText',
    defaultMessage: 'Selected medications for',
  },
  noMedicationsSelected: {
    id: 'app.components.formInputs.medicationList.noMedicationsSelected',
    defaultMessage: 'No medications selected',
  },
  noMedicationsListed: {
    id: 'app.components.formInputs.medicationList.noMedicationsListed',
    defaultMessage: 'No medications listed',
  },
  medicationSelectionInstructions: {
    id: 'app.components.formInputs.medicationList.medicationSelectionInstructions',
    defaultMessage: 'Select from your current medications',
  },
  addSelectFromList: {
    id: 'app.components.formInputs.medicationList.addSelectFromList',
    defaultMessage: 'Add or select from your Medication list',
  },
  medications: {
    id: 'app.components.formInputs.medicationList.medications',
    defaultMessage: 'Medications',
  },
});

export const medicationSuggestMessages = defineMessages({
  selectFromList: {
    id: 'app.components.formInputs.medicationSuggest.selectFromList',
    defaultMessage: 'select from list',
  },
});

/**
 * `nothingFound` and `didYouMean` are sentence openings without placeholders. The tests look for
 * an option called "+ Add other", so the plus sign is not part of `add`.
 */
export const drugPickerMessages = defineMessages({
  nothingFound: {
    id: 'app.components.drugPicker.nothingFound',
    defaultMessage: 'Nothing found for',
  },
  didYouMean: { id: 'app.components.drugPicker.didYouMean', defaultMessage: 'Did you mean' },
  add: { id: 'app.components.drugPicker.add', defaultMessage: 'Add other' },
  searchFailed: {
    id: 'app.components.drugPicker.searchFailed',
    defaultMessage: 'The search failed. Try again, or add the medication yourself.',
  },
});

/**
 * The names in braces must match the keys of the values passed when formatting, for example `{
 * strength: '81 mg' }` gives "Strength: 81 mg". Translations have to keep the same names.
 */
export const medicationCardMessages = defineMessages({
  interactionWarning: {
    id: 'app.components.medicationCard.interactionWarning',
    defaultMessage:
      'Warning: This drug is known to have adverse interactions with other medications you are taking.',
  },
  synonyms: { id: 'app.components.medicationCard.synonyms', defaultMessage: 'Synonyms: {synonym}' },
  strength: {
    id: 'app.components.medicationCard.strength',
    defaultMessage: 'Strength: {strength}',
  },
  doseForm: {
    id: 'app.components.medicationCard.doseForm',
    defaultMessage: 'Administered as {form}',
  },
  enlarge: {
    id: 'app.components.medicationCard.enlarge',
    defaultMessage: 'Enlarge picture {number}',
  },
});
