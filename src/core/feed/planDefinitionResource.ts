import type { RawPlanDefinition } from '../../fhir';
import { resourceFactory } from '../query';

/** A region's self-checks, as the actions of its plan definition. */
export const PlanDefinitionResource = resourceFactory.makeSearchQueryDocument<RawPlanDefinition>({
  type: 'PlanDefinition',
  endpoint: 'cloudApi',
  path: 'v1/ombrivo/actions',
});
