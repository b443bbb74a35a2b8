import type { UserProfile } from '@/core/appState';
import type { ResourceClient } from '@/core/query';
import { getCFC, Identifier, type RawPatient, type RawTask, Task } from '@/fhir';
import { resourcesOfType } from './resourcesOfType';
import { selectUserPatient } from './selectUserPatient';

const profileTaskType = getCFC(Task.TaskTypes.updateProfile);
const healthCardSystem = Identifier.phnIdentifier.system;

const referenceTo = ({ id }: RawPatient) => `Patient/${id}`;

/** Returns the Tasks of a Patient's completed profile forms. */
function findProfileTasks(client: ResourceClient, patient: RawPatient): RawTask[] {
  return client
    .readAllResources<RawTask>('Task')
    .filter(
      (task) =>
        getCFC(task.code) === profileTaskType && task.for?.reference === referenceTo(patient),
    );
}

/** Returns a copy of `patient` with the profile fields of `source`. */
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
 * Returns the server's Patient with the profile that was saved on this device. The profile form
 * sends nothing to the server, so a restore must not overwrite the profile with the server's.
 */
export function keepEditedProfile(client: ResourceClient, restored: RawPatient): RawPatient {
  const own = client.readResource<RawPatient>(referenceTo(restored));
  const isEdited = findProfileTasks(client, restored).length > 0;
  return own && isEdited ? withProfileOf(own, restored) : restored;
}

/**
 * A visitor may have saved a profile before signing in. Copies this profile to the Patient of the
 * visitor's account, unless the account has a profile. Also moves the visitor's Tasks, because
 * `keepEditedProfile` keeps a profile only if its Patient has such Tasks.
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
