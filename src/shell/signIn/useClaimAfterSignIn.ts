import { useQueryClient } from '@/core/query';
import { useAppStore } from '@/core/store';
import { selectOrganizationPatientReferences } from '@/state';
import { appLogger } from '@/vocabulary';
import { hasUnsentBundle, useEnsureBundle } from '../bundle';
import { useClaimPatient } from '../remoteData';
import { readPendingConsents } from './pendingConsents';

/**
 * Returns a function that claims the device's Patient for the signed-in user. With
 * `createsIfMissing`, a device without a Patient first gets one, together with its bundle.
 */
export function useClaimAfterSignIn() {
  const client = useQueryClient();
  const { getState } = useAppStore();
  const ensureBundle = useEnsureBundle();
  const { claim } = useClaimPatient();

  return async ({ createsIfMissing = false } = {}): Promise<void> => {
    if (createsIfMissing) await ensureBundle();
    // `SignInCompleter` posts the consents of an interrupted sign-up, and then claims the Patient.
    if (readPendingConsents()) return;
    const isInBackground = hasUnsentBundle(client);
    const claiming = claim(selectOrganizationPatientReferences(getState()));
    if (!isInBackground) return void (await claiming);
    // The claim first sends the bundle, which has no time limit.
    claiming.catch((error) =>
      appLogger.error(error, 'Failed to claim the Patient of a new bundle'),
    );
  };
}
