export {
  AppConfigOMVFeature,
  WebappFeatureToggle,
  ZiZadavevHealthFeatureToggle,
} from './appConfigFeatures';
export { appLogger, setLoggerToken } from './appLogger';
export { Brand } from './brands';
export { type MessageCatalogue, translationMessages } from './catalogues/translationMessages';
export { commonMessages } from './commonMessages';
export { healthRegions } from './healthRegions';
export { hideSecrets } from './hideSecrets';
export { type Language, Languages, pseudoLocale } from './languages';
export { Locale } from './locales';
export { newId } from './newId';
export {
  matchOmvConfigRules,
  matchOmvConfigRuleset,
  type OmvConfigCriteria,
  type OmvConfigRule,
  sortOmvConfigRules,
} from './omvConfigRules';
export { regionNames, regionSymbols } from './regionNames';
export { Region, type RegionCode, type RegionRow, regionCodes, regions } from './regions';
export { selfCheckConstants } from './selfCheckConstants';
