import { type ResourceClient, stringifyQuery, unwrapResponse } from '@/core/query';
import { type ContentQueryParams, PlanDefinitionResource } from '@/feed';
import {
  PlanDefinitionAction,
  QuestionnaireResponse,
  type RawPlanDefinition,
  type RawPlanDefinitionAction,
  type RawQuestionnaireResponse,
  Task,
} from '@/fhir';
import { isSelfCheckAction } from '@/state';
import type { SearchResult } from './searchResults';

type Plans = readonly (RawPlanDefinition | undefined)[];

const planLocales = ['en', 'fr'];

const familyOfAction = (action: RawPlanDefinitionAction) =>
  new PlanDefinitionAction(action).getTaskInput(Task.inputCodes.questionnaireFamily)?.valueReference
    ?.reference;

/** The plan action that a response answers, found by its questionnaire family. */
function findAction(response: RawQuestionnaireResponse, plans: Plans) {
  const family = new QuestionnaireResponse(response).questionnaireFamily?.reference;
  if (!family) return undefined;
  return plans
    .flatMap((plan) => plan?.action ?? [])
    .find((action) => familyOfAction(action) === family);
}

/**
 * The region's plan, followed by those of other languages while a response belongs to none: each
 * language may have questionnaires of its own. Only with responses is a failed request an error.
 */
export async function loadPlansFor(
  responses: readonly RawQuestionnaireResponse[],
  client: ResourceClient,
  params: ContentQueryParams,
): Promise<Plans> {
  async function load(locale: string) {
    const { data } = await client.query({
      query: PlanDefinitionResource,
      variables: { qs: stringifyQuery({ ...params, locale }) },
      // Another language's questionnaires must not replace those in the cache.
      fetchPolicy: locale === params.locale ? 'cache-first' : 'no-cache',
    });
    return unwrapResponse<SearchResult<RawPlanDefinition>>(data)?.results?.[0];
  }

  if (responses.length === 0) return [await load(params.locale).catch(() => undefined)];
  const plans = [await load(params.locale)];
  for (const locale of planLocales.filter((other) => other !== params.locale)) {
    if (responses.some((response) => !findAction(response, plans))) plans.push(await load(locale));
  }
  return plans;
}

/** When the newest of the self-checks among the responses was made, in UTC. */
export function newestSelfCheckTime(
  responses: readonly RawQuestionnaireResponse[],
  plans: Plans,
): string | undefined {
  const times = responses
    .filter((response) => isSelfCheckAction(findAction(response, plans)?.id ?? ''))
    .map(({ authored = '' }) => Date.parse(authored))
    .filter((time) => time <= Date.now());
  return times.length > 0 ? new Date(Math.max(...times)).toISOString() : undefined;
}
