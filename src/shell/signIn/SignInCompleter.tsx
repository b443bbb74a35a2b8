import { useEffect, useState } from 'react';
import { useMatch } from 'react-router';
import { selectNetworkConnected, selectUserProfile, type UserProfile } from '@/core/appState';
import { LazyComponent } from '@/core/routing';
import { type AppStore, useAppSelector, useAppStore } from '@/core/store';
import { appLogger } from '@/vocabulary';
import { arePendingConsentsStored } from './pendingConsents';

const loadPatientClaimer = () => import('./PatientClaimer');

async function postConsents(store: AppStore, profile: UserProfile): Promise<void> {
  if (!arePendingConsentsStored()) return;
  const { postPendingConsents } = await import('./postPendingConsents');
  await postPendingConsents(store, profile);
}

/**
 * Completes a sign-in in the background if the page was left too early or a request failed. Claims
 * the device's Patient only once the server has the user's consents.
 */
export function SignInCompleter() {
  const store = useAppStore();
  const profile = useAppSelector(selectUserProfile());
  const isConnected = useAppSelector(selectNetworkConnected());
  // The sign-in screen takes these steps itself, and shows a failure.
  const isSigningIn = Boolean(useMatch('/login'));
  const isActive = isConnected && !isSigningIn;
  const [consentedUserId, setConsentedUserId] = useState<string>();

  useEffect(() => {
    if (!isActive) return;
    postConsents(store, profile).then(
      () => setConsentedUserId(profile.userId),
      (error) => appLogger.warn(error, 'Failed to post pending consents'),
    );
  }, [store, profile, isActive]);

  if (!isActive || !consentedUserId) return null;
  return <LazyComponent loadComponent={loadPatientClaimer} fallback={null} hideLoading />;
}
