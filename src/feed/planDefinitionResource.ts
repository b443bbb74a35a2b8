import { resourceFactory } from '@/core/query';
import type { RawPlanDefinition } from '@/fhir';

/** A region's self-checks, as the actions of its plan definition. */
export const PlanDefinitionResource = resourceFactory.makeSearchQueryDocument<RawPlanDefinition>({
  type: 'PlanDefinition',
  endpoint: 'cloudApi',
  path: 'v1/ombrivo/actions',
});
