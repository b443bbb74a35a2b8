import { useEffect } from 'react';
import { delay } from '@/fhir';
import { HttpMethod, type RequestDescription, useRequests } from '../requests';
import { selectIsAuthenticated } from '../session';
import { type RootState, useAppSelector, useAppStore } from '../store';
import { adoptLocale } from './changeLocale';
import { isTyping } from './isTyping';
import { languageOf } from './languageOf';
import { useAvailableLocales } from './useAvailableLocales';

const accountRequest: RequestDescription = { method: HttpMethod.get, endpoint: 'v1/user/my' };

const pausesInSeconds = [5, 30, 120];
const typingPollInMs = 500;

const selectIsSignedIn = selectIsAuthenticated();

/** Only the restored slice tells whether the user has chosen the language. */
const selectIsRestored = (root: RootState) => root.get('language')._persist?.rehydrated ?? true;

/**
 * Changes the app's locale to the one stored with the account: once after each sign-in, and once
 * when the app starts with a signed-in user. A language that the user has chosen since stays.
 */
export function useAccountLocale(): void {
  const isSignedIn = useAppSelector(selectIsSignedIn);
  const isRestored = useAppSelector(selectIsRestored);
  const store = useAppStore();
  const { requestAsync } = useRequests();
  const locales = useAvailableLocales();

  useEffect(() => {
    if (!isSignedIn || !isRestored) return undefined;
    let next: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;

    async function adopt([pause, ...later]: readonly number[]): Promise<void> {
      try {
        const account = await requestAsync<{ locale?: unknown }>('userFetch', accountRequest);
        const language = languageOf(account.locale);
        // A new language remounts the screen, which takes the focus and closes dialogs.
        while (!isOver && isTyping()) await delay(typingPollInMs);
        const { locale: current, isChosen } = store.getState().get('language');
        if (!isOver && !isChosen && language !== current && locales.includes(language)) {
          store.dispatch(adoptLocale(language));
        }
      } catch {
        if (isOver || pause === undefined) return;
        next = setTimeout(() => adopt(later), pause * 1000);
      }
    }

    void adopt(pausesInSeconds);
    return () => {
      isOver = true;
      clearTimeout(next);
    };
  }, [isSignedIn, isRestored, requestAsync, store, locales]);
}
