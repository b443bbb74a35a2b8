import { HttpMethod, requestJson, serviceUrl } from '@/core/requests';
import {
  CarePlan,
  type RawBundle,
  type RawCarePlan,
  type RawPatient,
  type RawPlanDefinition,
  type RawQuestionnaireResponse,
} from '@/fhir';
import { appLogger, newId } from '@/vocabulary';

/**
 * Builds the offline bundle of a signed-in user. If the server has no CarePlan, creates one and
 * sends it. Returns undefined if there is no PlanDefinition either, because self-checks need one.
 */
export function buildProfileBundle(
  patient: RawPatient,
  storedCarePlan: RawCarePlan | undefined,
  responses: readonly RawQuestionnaireResponse[],
  planDefinition: RawPlanDefinition | undefined,
  bundleId: string = newId(),
): RawBundle | undefined {
  const carePlan =
    storedCarePlan ??
    (planDefinition && CarePlan.build(patient, null, null, planDefinition, newId()).resource);
  if (!carePlan) return undefined;

  const bundle: RawBundle = {
    id: bundleId,
    type: 'transaction',
    resourceType: 'Bundle',
    link: [{ relation: 'about', url: `PlanDefinition/${new CarePlan(carePlan).planDefinitionId}` }],
  };
  if (!storedCarePlan) backfill({ ...bundle, entry: [{ resource: carePlan }] });
  return { ...bundle, entry: [carePlan, patient, ...responses].map((resource) => ({ resource })) };
}

function backfill(body: RawBundle): void {
  requestJson(serviceUrl('apiPilot', 'v1/ombrivo/bundle'), {
    method: HttpMethod.post,
    body,
    ignoresReplyBody: true,
    mayTakeLong: true,
  }).catch((error) => appLogger.error(error, 'Failed to backfill careplan'));
}
