import { deviceInfo } from '@/core/native';
import { resourceFactory, useQueryClient, useResourceMutation } from '@/core/query';
import { createLock } from '@/core/storage';
import type { AppReference } from '@/state';
import { sendUnsentBundle } from '../bundle';

/** `status` is a `RegistrationResult`. */
type ClaimReply = { status: string; data: unknown };

export const ClaimPatientResource = resourceFactory.makeCustomMutationDocument<ClaimReply>(
  { type: 'Patient', path: 'v1/ombrivo/claimPatient', method: 'POST' },
  ['status', 'data'],
);

const withLock = createLock();

/** Hands the device's anonymous Patient, with its answers, to the signed-in user. */
export function useClaimPatient() {
  const client = useQueryClient();
  const [sendClaim, { loading, error }] = useResourceMutation(ClaimPatientResource);

  /**
   * Resolves with undefined if the device has no unclaimed Patient. With the `token` of an
   * invitation it always sends a claim.
   */
  async function claim(
    organizationPatientReferences: readonly AppReference[],
    token?: string,
  ): Promise<ClaimReply | undefined> {
    // Imported on demand, so that the sign-in screen opens without loading the FHIR classes.
    const { devicePatient } = await import('./devicePatient');
    const { isClaimed, storeClaim, unclaimedPatientId } = await import('./unclaimedPatient');
    const patientId = token ? devicePatient(client)?.id : unclaimedPatientId(client);
    if (!patientId && !token) return undefined;
    if (!patientId) throw new Error('The device has no patient to claim');

    // The server must have received the Patient before anybody can claim it.
    await sendUnsentBundle(client);
    // The lock keeps a second tab from claiming the Patient at the same time.
    return withLock('claimPatient', async () => {
      if (!token && isClaimed(client, patientId)) return undefined;
      const input = {
        patientId,
        deviceId: deviceInfo.info.uuid,
        organizationPatientReferences,
        token,
      };
      const { data } = await sendClaim({ variables: { input } });
      storeClaim(client, patientId);
      return data;
    });
  }

  return { claim, loading, error };
}
