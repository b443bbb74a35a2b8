import { deviceInfo } from '@/core/native';
import { Patient, type RawPatient } from '@/fhir';

/** The user's own Patient, as opposed to those that organisations keep; this device's first. */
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
