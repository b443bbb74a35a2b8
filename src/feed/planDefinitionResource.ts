import { resourceFactory, searchOf } from '@/core/query';
import { type RawPlanDefinition, type RawResource, withoutNulls } from '@/fhir';

const parsePlans = searchOf((plan) => (Array.isArray(plan.action ?? []) ? plan : undefined));

/** A region's self-checks, as the actions of its plan definition. */
export const PlanDefinitionResource = resourceFactory.makeSearchQueryDocument<
  RawPlanDefinition,
  RawResource
>({
  type: 'PlanDefinition',
  endpoint: 'cloudApi',
  path: 'v1/ombrivo/actions',
  parseReply: (body) => parsePlans(withoutNulls(body)),
});
