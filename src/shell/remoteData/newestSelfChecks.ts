import { type ResourceClient, stringifyQuery, unwrapResponse } from '@/core/query';
import { type ContentQueryParams, PlanDefinitionResource } from '@/feed';
import {
  Extension,
  PlanDefinitionAction,
  QuestionnaireResponse,
  type RawPlanDefinition,
  type RawPlanDefinitionAction,
  type RawQuestionnaireResponse,
  RESPONSE_AUDIENCE_EXT_URL,
  Task,
} from '@/fhir';
import { type Audience, isSelfCheckAction, isStatusCheckIn, normalizeAudience } from '@/state';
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

export type ReportedCheck = {
  /** In UTC. */
  time: string;
  /** The tags that its answers led to, if the response holds them. */
  audience?: Audience;
};

export type NewestSelfChecks = { selfCheck?: ReportedCheck; statusCheckIn?: ReportedCheck };

/** The newest self-check of any kind, and the newest status check-in. Future times don't count. */
export function newestSelfChecks(
  responses: readonly RawQuestionnaireResponse[],
  plans: Plans,
): NewestSelfChecks {
  const newestFirst = responses
    .map((response) => ({ response, millis: Date.parse(response.authored ?? '') }))
    .filter(({ millis }) => millis <= Date.now())
    .sort((a, b) => b.millis - a.millis);

  function newest(counts: (actionId: string) => boolean): ReportedCheck | undefined {
    const found = newestFirst.find(({ response }) => counts(findAction(response, plans)?.id ?? ''));
    return (
      found && {
        time: new Date(found.millis).toISOString(),
        audience: readAudience(found.response),
      }
    );
  }
  return { selfCheck: newest(isSelfCheckAction), statusCheckIn: newest(isStatusCheckIn) };
}

function readAudience(response: RawQuestionnaireResponse): Audience | undefined {
  const tags = Extension.getExtensionValue<{ audience?: unknown }>(
    response,
    RESPONSE_AUDIENCE_EXT_URL,
  )?.audience;
  return Array.isArray(tags) ? normalizeAudience(tags) : undefined;
}
