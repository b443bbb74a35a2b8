/*
 * Declares the search query for plan definitions and checks its replies before they are used. The
 * reply parser removes nulls from everything around `results` but passes the results on untouched,
 * because parsePlan removes theirs itself and has to spare `valueObject`.
 */
import { objectOf, resourceFactory, searchOf } from '@/core/query';
import { type RawPlanDefinition, type RawResource, withoutNulls } from '@/fhir';
import { isJsonObject, type JsonObject } from '@/vocabulary';

const isSoundAction = (action: unknown) =>
  isJsonObject(action) && Array.isArray(action.extension ?? []);

function parsePlan(reply: JsonObject) {
  // The rules of an extension's `valueObject` distinguish null from an absent member.
  const plan = withoutNulls(reply, 'valueObject');
  // The defaults stand in for absent members during the check. Only resourceType and action are
  // written back, so a plan without a title still has none in the result.
  const { resourceType = 'PlanDefinition', id, title = '', action = [], extension = [] } = plan;
  const isSound =
    resourceType === 'PlanDefinition' &&
    typeof id === 'string' &&
    typeof title === 'string' &&
    Array.isArray(action) &&
    Array.isArray(extension);
  // A faulty action is dropped alone, while a faulty field of the plan rejects the whole plan.
  return isSound ? { ...plan, resourceType, action: action.filter(isSoundAction) } : undefined;
}

const parsePlans = searchOf(parsePlan);

/** A region's self-checks, as the actions of its plan definition. */
export const PlanDefinitionResource = resourceFactory.makeSearchQueryDocument<
  RawPlanDefinition,
  RawResource
>({
  type: 'PlanDefinition',
  endpoint: 'cloudApi',
  path: 'v1/ombrivo/actions',
  parseReply: objectOf(({ results, ...others }) =>
    parsePlans({ ...withoutNulls(others), results }),
  ),
});
