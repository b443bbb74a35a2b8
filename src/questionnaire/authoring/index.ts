export type { Finding } from './finding';
export { getVerificationErrors } from './getVerificationErrors';
export {
  AddressTypeOptions,
  AddressUseOptions,
  ContactRoleOptions,
  CounterButtonColourOptions,
  colourBoxConfigKeys,
  type InputConfigField,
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
  type Translation,
  type TranslationEntries,
  translationEntries,
  translations,
} from './translations';
export { verifyDurationCountdown } from './verifyDurationCountdown';
export { verifyQuestionType } from './verifyQuestionType';
export { verifyEnableWhen } from './verifyReferences';
