import { normalizeQueryOptions, type ResourceClient, unwrapResponse } from '@/core/query';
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
import { type Audience, givesAdvice, givesStatus, isSelfCheckAction } from '@/state';
import type { ReportedCheckIn } from './decideStatus';
import type { SearchResult } from './searchResults';

type Plans = readonly (RawPlanDefinition | undefined)[];

const planLocales = ['en', 'fr'];

const familyOfAction = (action: RawPlanDefinitionAction) =>
  new PlanDefinitionAction(action).getTaskInput(Task.inputCodes.questionnaireFamily)?.valueReference
    ?.reference;

/** Returns the plan action that asks any version of the questionnaire that `response` answers. */
function findAction(response: RawQuestionnaireResponse, plans: Plans) {
  const family = new QuestionnaireResponse(response).questionnaireFamily?.reference;
  if (!family) return undefined;
  return plans
    .flatMap((plan) => plan?.action ?? [])
    .find((action) => familyOfAction(action) === family);
}

/**
 * Returns the region's plan in the current language. Each language may have its own questionnaires,
 * so if a response matches no action, it returns the plans in other languages too. Rejects on a
 * failed request only if there are responses.
 */
export async function loadPlansFor(
  responses: readonly RawQuestionnaireResponse[],
  client: ResourceClient,
  params: ContentQueryParams,
): Promise<Plans> {
  async function load(locale: string) {
    const { data } = await client.query({
      query: PlanDefinitionResource,
      ...normalizeQueryOptions({ variables: { qs: { ...params, locale } } }),
      // Plans in other languages must not replace the one in the cache.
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

export type ReportedSelfChecks = {
  /** The time of the newest self-check of any kind. Future times don't count. */
  lastSelfCheck?: string;
  /** The checks that gave a risk status. */
  statusChecks: readonly ReportedCheckIn[];
  /** The checks that gave advice. One check may have given both. */
  adviceChecks: readonly ReportedCheckIn[];
  /** References to all responses on the server, also to those that no current plan explains. */
  references: readonly string[];
};

const referenceTo = ({ id }: RawQuestionnaireResponse) => `QuestionnaireResponse/${id}`;

export function reportedSelfChecks(
  responses: readonly RawQuestionnaireResponse[],
  plans: Plans,
): ReportedSelfChecks {
  const checks = responses.flatMap((response) => {
    const authored = new Date(response.authored ?? '');
    const actionId = findAction(response, plans)?.id ?? '';
    if (Number.isNaN(authored.getTime()) || !isSelfCheckAction(actionId)) return [];
    return {
      responseReference: referenceTo(response),
      date: authored.toISOString(),
      actionId,
      audience: readAudience(response),
    };
  });
  const now = new Date().toISOString();
  const pastDates = checks.map(({ date }) => date).filter((date) => date <= now);
  return {
    lastSelfCheck: pastDates.sort().at(-1),
    statusChecks: checks.filter(({ actionId, audience }) => givesStatus(actionId, audience)),
    adviceChecks: checks.filter(({ actionId, audience }) => givesAdvice(actionId, audience)),
    references: responses.map(referenceTo),
  };
}

function readAudience(response: RawQuestionnaireResponse): Audience | undefined {
  const tags = Extension.getExtensionValue<{ audience?: unknown }>(
    response,
    RESPONSE_AUDIENCE_EXT_URL,
  )?.audience;
  return Array.isArray(tags) ? tags.filter((tag) => typeof tag === 'string') : undefined;
}
