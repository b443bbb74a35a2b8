import type { Action } from 'redux';
import type { ChangeLocale } from './changeLocale';
import type { LanguageState } from './languageState';

export function languageReducer(
  slice: LanguageState = { locale: browserLanguage(), isLanguageSet: false },
  event: Action,
): LanguageState {
  return isChangeLocale(event) ? { ...slice, locale: event.locale, isLanguageSet: true } : slice;
}

function isChangeLocale(event: Action): event is ChangeLocale {
  return event.type === 'app/LanguageToggle/CHANGE_LOCALE';
}

function browserLanguage(): string {
  return navigator.language?.split('-')[0] || 'en';
}
