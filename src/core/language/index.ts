// `LanguageProvider` is not exported here, to avoid a circular import: it imports the session and
// its requests, which import the locale from this file. Import it from './LanguageProvider'.
export { adoptLocale, type ChangeLocale, changeLocale } from './changeLocale';
export { intlSingleton } from './intlSingleton';
export { languageReducer } from './languageReducer';
export { selectLocale } from './selectLocale';
export { useAvailableLocales } from './useAvailableLocales';
export { keepTermsWhole, MessageText, splitAtTerms } from './wholeTerms';
