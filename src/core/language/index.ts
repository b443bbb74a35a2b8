// `LanguageProvider` stands apart, in './LanguageProvider', for the provider tree alone: it needs
// the session and its requests, which themselves need the locale.
export { type ChangeLocale, changeLocale } from './changeLocale';
export { intlSingleton } from './intlSingleton';
export { languageReducer } from './languageReducer';
export { selectLocale } from './selectLocale';
export { useAvailableLocales } from './useAvailableLocales';
