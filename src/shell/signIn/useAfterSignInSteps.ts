import type { UserProfile } from '@/core/appState';
import { useQueryClient } from '@/core/query';
import { useAppSelector, useAppStore } from '@/core/store';
import { selectContentStatus, selectOrganizationPatientReferences, selectProvince } from '@/state';
import { appLogger } from '@/vocabulary';
import { hasUnsentBundle, useEnsureBundle } from '../bundle';
import { useClaimPatient, useRestore } from '../remoteData';
import type { AfterSignInSteps } from './completeSignIn';
import { newAccountConsents } from './newAccountConsents';
import { readPendingConsents } from './pendingConsents';

/** Returns steps that may run long after this render, so they read the store when they run. */
export function useAfterSignInSteps(): AfterSignInSteps {
  const client = useQueryClient();
  const { dispatch, getState } = useAppStore();
  const region = useAppSelector(selectProvince);
  const contentStatus = useAppSelector(selectContentStatus);
  const { restoreRemoteUserData } = useRestore(dispatch, region, contentStatus);
  const ensureBundle = useEnsureBundle();
  const { claim } = useClaimPatient();

  async function claimDevicePatient(): Promise<void> {
    // `SignInCompleter` posts the consents of an interrupted sign-up, and then claims the Patient.
    if (readPendingConsents()) return;
    const isInBackground = hasUnsentBundle(client);
    const claiming = claim(selectOrganizationPatientReferences(getState()));
    if (!isInBackground) return void (await claiming);
    // The claim first sends the bundle, which has no time limit.
    claiming.catch((error) =>
      appLogger.error(error, 'Failed to claim the Patient of a new bundle'),
    );
  }

  async function onSignupSuccess(): Promise<void> {
    try {
      await ensureBundle();
      await claimDevicePatient();
    } catch (error) {
      appLogger.error(error, 'After signup operations failed');
    }
  }

  async function onLoginSuccess(profile: UserProfile): Promise<void> {
    try {
      newAccountConsents.handOver(profile);
      await claimDevicePatient();
      const restored = await restoreRemoteUserData();
      // The Patient of an unsent bundle is already being claimed in the background.
      if (restored && !restored.userPatient && !hasUnsentBundle(client)) await onSignupSuccess();
    } catch (error) {
      appLogger.error(error, 'After login operations failed');
    }
  }

  return { onSignupSuccess, onLoginSuccess };
}
