import { Patient, type RawBundle, type RawPatient } from '@/fhir';
import { buildDevicePatient } from './buildSelfCheckBundle';

/**
 * Returns the part of the device's stored bundle that the server needs, or undefined if the bundle
 * holds the Patient of an account. A restore has then replaced the device's own Patient.
 */
export function toAnonymousBundle(bundle: RawBundle): RawBundle | undefined {
  // Responses in the bundle are posted on their own.
  const [carePlan, patient] = bundle.entry ?? [];
  if (patient?.resource && new Patient(patient.resource as RawPatient).userId) return undefined;
  // The stored Patient may hold a profile by now, which must not leave the device.
  const anonymous = { resource: buildDevicePatient(patient?.resource?.id) };
  return { ...bundle, entry: [carePlan, anonymous].filter((entry) => entry !== undefined) };
}
