/*
 * Creates the base class of QuestionItem by adding accessors to a class that merely holds the raw
 * item. Each entry pairs an extension URL with the value key used in that extension, so settings
 * live in the FHIR resource and not in fields of the object. Changing a URL or a key here would
 * leave values in existing questionnaires unread.
 */
import * as fhir from '@/fhir';
import { itemProperty, linkIdsProperty, textProperty } from './itemProperties';

class ItemRecord {
  /** Not a copy: changes to this object also change the questionnaire. */
  readonly resource: fhir.RawQuestionnaireItem;

  /**
   * Keeps the reference it is given, since the setters must write into the questionnaire that the
   * caller holds.
   */
  constructor(resource: fhir.RawQuestionnaireItem) {
    this.resource = resource;
  }
}

/**
 * Passed to the properties made by `extensionProperty`. Those made by `itemProperty` need no such
 * option, as their `store` function already removes empty values but keeps 0, which a slider's
 * minimum can be.
 */
const removeEmpty = { removeEmpty: true };

/** Item properties that need only a plain getter and setter. */
export const ItemSettings = fhir.withProperties(ItemRecord, ['enableWhen'], {
  inputControl: textProperty(fhir.ITEM_CONTROL_EXT_URL),
  helpText: textProperty(fhir.ALT_TEXT_EXT_URL),
  shortText: textProperty(fhir.SHORT_TEXT_EXT_URL),
  placeholder: itemProperty(fhir.PLACEHOLDER_EXT_URL, 'valueString'),
  repeatableButtonText: itemProperty(fhir.REPEATABLE_BUTTON_TEXT, 'valueString'),
  image: fhir.extensionProperty(fhir.IMAGE_EXT_URL, 'valueString', removeEmpty),

  timeRange: itemProperty(fhir.DATE_RANGE_EXT_URL, 'valueString'),
  numericSliderMin: itemProperty(fhir.MIN_VALUE_EXT_URL, 'valueInteger'),
  numericSliderMax: itemProperty(fhir.MAX_VALUE_EXT_URL, 'valueInteger'),
  numericSliderStep: itemProperty(fhir.STEP_VALUE_EXT_URL, 'valueInteger'),
  sliderMinLabel: itemProperty(fhir.MIN_VALUE_LABEL_EXT_URL, 'valueString'),
  sliderMaxLabel: itemProperty(fhir.MAX_VALUE_LABEL_EXT_URL, 'valueString'),
  unit: itemProperty(fhir.UNIT_EXT_URL, 'valueCoding'),

  clinicalCategory: itemProperty(fhir.CLINICAL_CAT_EXT_URL, 'valueString'),
  expiration: itemProperty(fhir.QUESTION_EXPIRATION_EXT_URL, 'valueQuantity'),
  expirationClass: fhir.extensionProperty(fhir.EXPIRATION_CLASS_EXT_URL, 'valueCode', removeEmpty),
  confirmationRequired: itemProperty(fhir.CONFIRMATION_REQUIRED_EXT_URL, 'valueQuantity'),

  summarizedQuestions: linkIdsProperty(fhir.SUMMARIZED_QUESTIONS_EXT_URL),
  linkedQuestionIds: linkIdsProperty(fhir.LINKED_QUESTION_EXT_URL),
  linkedDurationQuestion: fhir.extensionProperty(
    fhir.LINKED_DURATION_EXT_URL,
    'valueString',
    removeEmpty,
  ),
  linkedElapsedTimeQuestion: fhir.extensionProperty(
    fhir.LINKED_ELAPSED_TIME_EXT_URL,
    'valueString',
    removeEmpty,
  ),
});
