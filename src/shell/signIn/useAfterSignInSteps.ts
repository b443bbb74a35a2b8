import { useAppSelector, useAppStore } from '@/core/store';
import { selectContentStatus, selectOrganizationPatientReferences, selectProvince } from '@/state';
import { appLogger } from '@/vocabulary';
import { useEnsureBundle } from '../bundle';
import { useClaimPatient, useRestore } from '../remoteData';
import type { AfterSignInSteps } from './completeSignIn';

/** Returns steps that may run long after this render, so they read the store when they run. */
export function useAfterSignInSteps(): AfterSignInSteps {
  const { dispatch, getState } = useAppStore();
  const region = useAppSelector(selectProvince);
  const contentStatus = useAppSelector(selectContentStatus);
  const { restoreRemoteUserData } = useRestore(dispatch, region, contentStatus);
  const ensureBundle = useEnsureBundle();
  const { claim } = useClaimPatient();
  const claimDevicePatient = () => claim(selectOrganizationPatientReferences(getState()));

  async function onSignupSuccess(): Promise<void> {
    try {
      await ensureBundle();
      await claimDevicePatient();
    } catch (error) {
      appLogger.error(error, 'After signup operations failed');
    }
  }

  async function onLoginSuccess(): Promise<void> {
    try {
      await claimDevicePatient();
      const restored = await restoreRemoteUserData();
      if (restored && !restored.userPatient) await onSignupSuccess();
    } catch (error) {
      appLogger.error(error, 'After login operations failed');
    }
  }

  return { onSignupSuccess, onLoginSuccess };
}
