import type { ResourceClient } from '@/core/query';
import { getCFC, Identifier, type RawPatient, type RawTask, Task } from '@/fhir';
import { devicePatient } from './devicePatient';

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
 * Returns the account's Patient with the profile that was saved on this device, by the user or by a
 * visitor who then signed in. The profile form sends nothing to the server, so a restore must not
 * overwrite the profile. `movedTasks` are a visitor's Tasks, which now belong to the account.
 */
export function withDeviceProfile(
  client: ResourceClient,
  account: RawPatient,
): { patient: RawPatient; movedTasks: readonly RawTask[] } {
  const own = client.readResource<RawPatient>(referenceTo(account));
  if (own && findProfileTasks(client, account).length > 0) {
    return { patient: withProfileOf(own, account), movedTasks: [] };
  }

  const visitor = devicePatient(client);
  const tasks = visitor && !visitor.userId ? findProfileTasks(client, visitor.resource) : [];
  if (!visitor || tasks.length === 0 || hasProfile(account)) {
    return { patient: account, movedTasks: [] };
  }
  return {
    patient: withProfileOf(visitor.resource, account),
    movedTasks: tasks.map((task) => ({ ...task, for: { reference: referenceTo(account) } })),
  };
}
