import { deviceInfo } from '@/core/native';
import {
  CarePlan,
  Identifier,
  PATIENT_IS_OMV_EXT_URL,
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
  // A plan that an earlier release stored may lack its type, without which nothing can refer to it.
  const planDefinition = { ...rawPlan, resourceType: 'PlanDefinition' };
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
