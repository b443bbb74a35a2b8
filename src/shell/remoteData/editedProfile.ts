import type { UserProfile } from '@/core/appState';
import type { ResourceClient } from '@/core/query';
import { getCFC, Identifier, type RawPatient, type RawTask, Task } from '@/fhir';
import { resourcesOfType } from './resourcesOfType';
import { selectUserPatient } from './selectUserPatient';

const profileTaskType = getCFC(Task.TaskTypes.updateProfile);
const healthCardSystem = Identifier.phnIdentifier.system;

const referenceTo = ({ id }: RawPatient) => `Patient/${id}`;

/** The completed profile forms of a Patient. */
function findProfileTasks(client: ResourceClient, patient: RawPatient): RawTask[] {
  return client
    .readAllResources<RawTask>('Task')
    .filter(
      (task) =>
        getCFC(task.code) === profileTaskType && task.for?.reference === referenceTo(patient),
    );
}

/** A copy of `patient` with the fields of the profile form as `source` has them. */
function withProfileOf(source: RawPatient, patient: RawPatient): RawPatient {
  const { name, telecom, gender, birthDate } = source;
  const copy = { ...structuredClone(patient), name, telecom, gender, birthDate };
  Identifier.setIdentifier(
    copy,
    Identifier.getIdentifierValue(source, healthCardSystem),
    healthCardSystem,
  );
  return copy;
}

function hasProfile(patient: RawPatient): boolean {
  const { name, telecom, gender, birthDate } = patient;
  const healthCard = Identifier.getIdentifierValue(patient, healthCardSystem);
  return Boolean(name?.length || telecom?.length || gender || birthDate || healthCard);
}

/**
 * The server's Patient with what was saved in the profile form on this device. The server never
 * gets that profile, so its copy must not replace it.
 */
export function keepEditedProfile(client: ResourceClient, restored: RawPatient): RawPatient {
  const own = client.readResource<RawPatient>(referenceTo(restored));
  const isEdited = findProfileTasks(client, restored).length > 0;
  return own && isEdited ? withProfileOf(own, restored) : restored;
}

/**
 * Gives the profile that a visitor saved to the Patient of the account that has claimed theirs,
 * unless that has a profile. The device then keeps it as if it had been saved after the sign-in.
 */
export function carryOverProfile(
  client: ResourceClient,
  visitor: RawPatient,
  { profiles }: UserProfile,
): void {
  const account = selectUserPatient(resourcesOfType<RawPatient>(profiles, 'Patient'))?.resource;
  if (!account || account.id === visitor.id) return;
  const onDevice = client.readResource<RawPatient>(referenceTo(account));
  if (hasProfile(account) || (onDevice && hasProfile(onDevice))) return;

  const tasks = findProfileTasks(client, visitor);
  if (tasks.length > 0) client.writeResource(withProfileOf(visitor, account));
  for (const task of tasks) {
    const moved: RawTask = { ...task, for: { reference: referenceTo(account) } };
    client.writeResource(moved);
  }
}
