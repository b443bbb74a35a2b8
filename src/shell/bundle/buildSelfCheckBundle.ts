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

/** The device as a person without a name, who follows the region's plan. */
export function buildSelfCheckBundle(planDefinition: RawPlanDefinition): SelfCheckBundle {
  const { system } = Identifier.deviceIdentifier;
  const patient: RawPatient = {
    resourceType: 'Patient',
    id: newId(),
    active: true,
    identifier: [{ system, value: deviceInfo.info.uuid }],
    extension: [{ url: PATIENT_IS_OMV_EXT_URL, valueBoolean: true }],
  };
  const carePlan = CarePlan.build(patient, null, null, planDefinition, newId());
  return {
    resourceType: 'Bundle',
    id: newId(),
    type: 'transaction',
    link: [{ relation: 'about', url: `PlanDefinition/${planDefinition.id}` }],
    entry: [{ resource: carePlan.resource }, { resource: patient }],
  };
}
