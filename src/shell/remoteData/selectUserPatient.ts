import { deviceInfo } from '@/core/native';
import { Patient, type RawPatient } from '@/fhir';

/** Returns the user's own Patient, not one of an organisation. Prefers this device's Patient. */
export function selectUserPatient(patients?: readonly RawPatient[] | null): Patient | undefined {
  const own = (patients ?? [])
    .filter(({ managingOrganization }) => !managingOrganization)
    .map((patient) => new Patient(patient));
  return (
    own.find(({ deviceId }) => deviceId === deviceInfo.info.uuid) ??
    own.find(({ deviceId }) => deviceId) ??
    own[0]
  );
}
