export { getVerificationErrors } from './getVerificationErrors';
export {
  AddressTypeOptions,
  AddressUseOptions,
  ContactRoleOptions,
  CounterButtonColourOptions,
  colourBoxConfigKeys,
  InputConfigMap,
  LayoutConfigOptions,
  PresentationModeOptions,
  ProcedureTypeOptions,
  StyleConfigOptions,
  UsageContextOptions,
} from './optionTables';
export {
  applyTranslation,
  exportTranslation,
  importTranslation,
  isTranslationEnabled,
  setTranslations,
  translationEntries,
  translations,
} from './translations';
export { verifyDurationCountdown } from './verifyDurationCountdown';
export { verifyQuestionType } from './verifyQuestionType';
export { verifyEnableWhen } from './verifyReferences';
