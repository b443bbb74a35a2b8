import { useEffect } from 'react';
import { useMatch } from 'react-router';
import { selectNetworkConnected, selectUserProfile } from '@/core/appState';
import { useAppSelector, useAppStore } from '@/core/store';
import { appLogger } from '@/vocabulary';
import { arePendingConsentsStored } from './pendingConsents';

/** Posts consents in the background if the user left a sign-up before the server stored them. */
export function PendingConsentSender() {
  const store = useAppStore();
  const profile = useAppSelector(selectUserProfile());
  const isConnected = useAppSelector(selectNetworkConnected());
  // The sign-in screen posts pending consents itself and shows a failure.
  const isSigningIn = Boolean(useMatch('/login'));

  useEffect(() => {
    if (!isConnected || isSigningIn || !arePendingConsentsStored()) return;
    import('./postPendingConsents')
      .then(({ postPendingConsents }) => postPendingConsents(store, profile))
      .catch((error) => appLogger.warn(error, 'Failed to post pending consents'));
  }, [store, profile, isConnected, isSigningIn]);
  return null;
}
