import type { ResourceClient } from '@/core/query';
import type { RawPatient } from '@/fhir';
import { hasUnsentBundle } from '../bundle';
import { devicePatient } from './devicePatient';

/** Cache key for the id of the Patient whose claim the server has confirmed. */
const claimedKey = 'claimedPatient';

/** Cache key for the id of an unclaimed Patient that a restore has replaced on the device. */
const replacedKey = 'replacedPatient';

export const isClaimed = (client: ResourceClient, id: string) => client.readJson(claimedKey) === id;

export const storeClaim = (client: ResourceClient, id: string) => client.writeJson(claimedKey, id);

/** Returns the id of the anonymous Patient that holds the device's answers but has no user yet. */
export function unclaimedPatientId(client: ResourceClient): string | undefined {
  const patient = devicePatient(client);
  const id = patient?.userId ? client.readJson<string>(replacedKey) : patient?.id;
  return id && !isClaimed(client, id) ? id : undefined;
}

/** Call this before the Patient of an account replaces the one on the device. */
export function keepUnclaimedPatient(client: ResourceClient, account: RawPatient): void {
  const id = unclaimedPatientId(client);
  // The server cannot know a Patient that was never sent.
  if (id && id !== account.id && !hasUnsentBundle(client)) client.writeJson(replacedKey, id);
}
