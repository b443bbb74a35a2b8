import type { ResourceClient } from '@/core/query';
import { getCFC, Identifier, type RawPatient, type RawTask, Task } from '@/fhir';

const profileTaskType = getCFC(Task.TaskTypes.updateProfile);

/**
 * The server's Patient with what was saved in the profile form on this device. The server never
 * gets that profile, so its copy must not replace it.
 */
export function keepEditedProfile(client: ResourceClient, restored: RawPatient): RawPatient {
  const reference = `Patient/${restored.id}`;
  const own = client.readResource<RawPatient>(reference);
  const isEdited = client
    .readAllResources<RawTask>('Task')
    .some((task) => getCFC(task.code) === profileTaskType && task.for?.reference === reference);
  if (!own || !isEdited) return restored;

  const { name, telecom, gender, birthDate } = own;
  const patient = { ...structuredClone(restored), name, telecom, gender, birthDate };
  const { system } = Identifier.phnIdentifier;
  Identifier.setIdentifier(patient, Identifier.getIdentifierValue(own, system), system);
  return patient;
}
