import { useEffect } from 'react';
import { useMatch } from 'react-router';
import { selectNetworkConnected, selectUserProfile } from '@/core/appState';
import { useAppSelector, useAppStore } from '@/core/store';
import { appLogger } from '@/vocabulary';
import { arePendingConsentsStored } from './pendingConsents';

/** Posts in the background the consents of a sign-up that was left before they were stored. */
export function PendingConsentSender() {
  const store = useAppStore();
  const profile = useAppSelector(selectUserProfile());
  const isConnected = useAppSelector(selectNetworkConnected());
  // The sign-in screen posts them itself, and shows a failure.
  const isSigningIn = Boolean(useMatch('/login'));

  useEffect(() => {
    if (!profile.userId || !isConnected || isSigningIn || !arePendingConsentsStored()) return;
    import('./postPendingConsents')
      .then(({ postPendingConsents }) => postPendingConsents(store, profile))
      .catch((error) => appLogger.warn(error, 'Failed to post pending consents'));
  }, [store, profile, isConnected, isSigningIn]);
  return null;
}
