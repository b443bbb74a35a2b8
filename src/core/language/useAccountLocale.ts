import { useEffect } from 'react';
import { HttpMethod, type RequestDescription, useRequests } from '../requests';
import { selectIsAuthenticated } from '../session';
import { useAppSelector, useAppStore } from '../store';
import { changeLocale } from './changeLocale';
import { selectLocale } from './selectLocale';

const accountRequest: RequestDescription = { method: HttpMethod.get, endpoint: 'v1/user/my' };

const pausesInSeconds = [5, 30, 120];

const selectIsSignedIn = selectIsAuthenticated();

/**
 * Changes the app's locale to the one stored with the account: once after each sign-in, and once
 * when the app starts with a signed-in user.
 */
export function useAccountLocale(): void {
  const isSignedIn = useAppSelector(selectIsSignedIn);
  const store = useAppStore();
  const { requestAsync } = useRequests();

  useEffect(() => {
    if (!isSignedIn) return undefined;
    let next: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;

    async function adopt([pause, ...later]: readonly number[]): Promise<void> {
      try {
        const { locale } = await requestAsync<{ locale?: string }>('userFetch', accountRequest);
        if (isOver || !locale || locale === selectLocale(store.getState())) return;
        store.dispatch(changeLocale(locale));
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
  }, [isSignedIn, requestAsync, store]);
}
