/*
 * Keeps the app's language code and whether the user picked it since the last sign-in. Changing
 * the locale sets both, while signing out or signing in to another account clears only the choice,
 * so the language shown stays until something replaces it.
 */
import { subjectOf } from '../session/subjectOf';
import type { RootState } from '../store';
import type { ChangeLocale } from './changeLocale';
import { languageOf } from './languageOf';
import type { LanguageState } from './languageState';

type LanguageEvent =
  | ChangeLocale
  | { type: 'app/Authentication/AUTH_SUCCESS'; token: string }
  | { type: 'app/shell/userSignedOut' };

export function languageReducer(
  slice: LanguageState = { locale: browserLanguage(), isLanguageSet: false },
  event: LanguageEvent,
  root: RootState,
): LanguageState {
  switch (event.type) {
    case 'app/LanguageToggle/CHANGE_LOCALE':
      // An adopted locale leaves an earlier choice as it was: with `isAdopted` true and `isChosen`
      // false, `isChosen` stays false. Without `isAdopted` it becomes true.
      return {
        ...slice,
        locale: event.locale,
        isLanguageSet: true,
        isChosen: !event.isAdopted || slice.isChosen,
      };
    case 'app/shell/userSignedOut':
      return { ...slice, isChosen: false };
    case 'app/Authentication/AUTH_SUCCESS': {
      // The slice holds no token, so the former one comes from the root state. A missing token
      // counts as an empty string.
      const formerToken = root.get('authentication').get('token') || '';
      // The same account may sign in again after its session has expired.
      const isSameAccount = subjectOf(formerToken) === subjectOf(event.token);
      return isSameAccount ? slice : { ...slice, isChosen: false };
    }
    default:
      return slice;
  }
}

function browserLanguage(): string {
  return languageOf(navigator.language) || 'en';
}
