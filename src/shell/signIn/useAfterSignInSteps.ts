import type { UserProfile } from '@/core/appState';
import { useQueryClient } from '@/core/query';
import { useAppSelector, useAppStore } from '@/core/store';
import { selectContentStatus, selectProvince } from '@/state';
import { appLogger } from '@/vocabulary';
import { hasUnsentBundle } from '../bundle';
import { useRestore } from '../remoteData';
import type { AfterSignInSteps } from './completeSignIn';
import { newAccountConsents } from './newAccountConsents';
import { useClaimAfterSignIn } from './useClaimAfterSignIn';

/** Returns steps that may run long after this render, so they read the store when they run. */
export function useAfterSignInSteps(): AfterSignInSteps {
  const client = useQueryClient();
  const { dispatch } = useAppStore();
  const region = useAppSelector(selectProvince);
  const contentStatus = useAppSelector(selectContentStatus);
  const { restoreRemoteUserData } = useRestore(dispatch, region, contentStatus);
  const claimPatient = useClaimAfterSignIn();

  /** Gives the account a Patient. Runs after a sign-up, and after a login without a Patient. */
  async function onSignupSuccess(): Promise<void> {
    try {
      await claimPatient({ createsIfMissing: true });
    } catch (error) {
      appLogger.error(error, 'After signup operations failed');
    }
  }

  async function onLoginSuccess(profile: UserProfile): Promise<void> {
    try {
      newAccountConsents.handOver(profile);
      await claimPatient();
      const restored = await restoreRemoteUserData();
      // The Patient of an unsent bundle is already being claimed in the background.
      if (restored && !restored.userPatient && !hasUnsentBundle(client)) await onSignupSuccess();
    } catch (error) {
      appLogger.error(error, 'After login operations failed');
    }
  }

  return { onSignupSuccess, onLoginSuccess };
}
