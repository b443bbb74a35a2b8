import { deviceInfo } from '@/core/native';
import {
  CarePlan,
  Identifier,
  PATIENT_IS_OMV_EXT_URL,
  Patient,
  PlanDefinition,
  type RawBundle,
  type RawPatient,
  type RawPlanDefinition,
} from '@/fhir';
import { newId } from '@/vocabulary';

type SelfCheckBundle = RawBundle & { id: string };

/** A Patient without personal data, identified by the device. */
export function buildDevicePatient(id: string | undefined): RawPatient {
  const { system } = Identifier.deviceIdentifier;
  return {
    resourceType: 'Patient',
    id,
    active: true,
    identifier: [{ system, value: deviceInfo.info.uuid }],
    extension: [{ url: PATIENT_IS_OMV_EXT_URL, valueBoolean: true }],
  };
}

/**
 * The offline bundle of a new device: its Patient, and a CarePlan for the region's PlanDefinition.
 */
export function buildSelfCheckBundle(rawPlan: RawPlanDefinition): SelfCheckBundle {
  const planDefinition = new PlanDefinition(rawPlan);
  const patient = buildDevicePatient(newId());
  const carePlan = CarePlan.build(patient, null, null, planDefinition, newId());
  return {
    resourceType: 'Bundle',
    id: newId(),
    type: 'transaction',
    link: [{ relation: 'about', url: `PlanDefinition/${planDefinition.id}` }],
    entry: [{ resource: carePlan.resource }, { resource: patient }],
  };
}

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
