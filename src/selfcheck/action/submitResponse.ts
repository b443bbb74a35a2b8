import type { Store } from 'redux';
import { AnalyticsEventName, type LogEvent } from '@/core/analytics';
import type { ResourceClient } from '@/core/query';
import type { RootState } from '@/core/store';
import { factsToAnswers, importQnr, importResponse, type Ruleset } from '@/decision';
import { type FeedItem, matchesAudience } from '@/feed';
import {
  type RawCarePlan,
  type RawPlanDefinition,
  type RawQuestionnaire,
  type RawQuestionnaireResponse,
  type RawReference,
  type RawResource,
  Reference,
  type Task,
} from '@/fhir';
import { findRemovedAnswers, Questionnaire } from '@/questionnaire/engine';
import {
  type Audience,
  actionCompleted,
  answersSubmitted,
  FactStore,
  type FeedItemMeta,
  isSelfCheckAction,
  isStatusCheckIn,
  selectAppFacts,
  selectAudience,
  setAudience,
  setLastSelfCheckDateTime,
  setUserHasHealthProfile,
  tagsScored,
  updateFeedItemMeta,
} from '@/state';
import { appLogger, selfCheckConstants, TrelvoWorkStatusCode } from '@/vocabulary';
import { derivePostalCodeAudienceFacts } from './derivePostalCodeAudienceFacts';
import { isPrefilledAction } from './isPrefilledAction';
import { reportQuestionnaireResponse } from './reportQuestionnaireResponse';
import { decidedAudiences, judgedAudiences, moduleAudiences } from './resultAudiences';
import { runTaskDecisionSupport } from './runTaskDecisionSupport';
import { withLocationAndAudience } from './withLocationAndAudience';

type Submission = {
  client: ResourceClient;
  store: Store<RootState>;
  logEvent: LogEvent;
  task: Task;
  carePlan: RawCarePlan;
  planDefinition: RawPlanDefinition;
  /** The modules that came with the plan. */
  modules: readonly Ruleset[];
  /** The answers are about somebody else. No data of the user changes, and no answers are sent. */
  isIncognito: boolean;
  homeItems: readonly FeedItem[];
  recommendations: readonly FeedItem[];
};

/**
 * Scores the answers, updates the device's tags and facts, and reports the response. Returns the
 * new tags, or undefined when the answers could not be scored.
 */
export async function submitResponse(submission: Submission): Promise<Audience | undefined> {
  const { client, store, task, modules, isIncognito } = submission;
  const { dispatch, getState } = store;
  const actionId = task.definitionUri ?? '';
  const response = read<RawQuestionnaireResponse>(client, task.questionnaireResponse);
  const questionnaire = read<RawQuestionnaire>(client, response.questionnaire);

  const questions = importQnr(questionnaire);
  const answers = importResponse(response, questions);
  const facts = [...answers, ...(await derivePostalCodeAudienceFacts(answers))];
  const factStore = new FactStore(
    isIncognito ? [] : selectAppFacts(getState()),
    dispatch,
    isIncognito,
  );
  factStore.bulkInsert(facts.map((fact) => fact.toFact()));

  const results = await guarded(() =>
    runTaskDecisionSupport(modules, task, response, factStore, questions),
  );
  const outcome = results && judgedAudiences(results);
  const triggered = outcome ?? [];
  // Without results, all tags that the modules can set are removed, so that no old one looks new.
  const decided = results ? decidedAudiences(results) : moduleAudiences(modules, task);
  // A status check-in removes the green tag even if its modules are missing. Otherwise an old green
  // status would get today's date.
  if (isStatusCheckIn(actionId)) decided.push(TrelvoWorkStatusCode.green);
  const audience = [
    ...selectAudience(getState()).filter((tag) => !decided.includes(tag)),
    ...triggered,
  ];

  if (!isIncognito) {
    dispatch(tagsScored(decided));
    dispatch(setAudience(audience));
  }
  const responseReference = `QuestionnaireResponse/${response.id}`;
  dispatch(actionCompleted(actionId, responseReference, { incognito: isIncognito }));
  await guarded(() =>
    submission.logEvent(AnalyticsEventName.questionnaireSubmitted, {
      taskReference: task.reference,
      questionnaireFamilyReference: new Questionnaire(questionnaire).questionnaireFamily?.reference,
      carePlanReference: `CarePlan/${submission.carePlan.id}`,
      questionnaireReference: `Questionnaire/${questionnaire.id}`,
      questionnaireResponseReference: responseReference,
      recommendations: triggered,
      audience,
      answers: isIncognito ? undefined : factsToAnswers(facts, questions),
      planDefinitionReference: `PlanDefinition/${submission.planDefinition.id}`,
      actionId,
    }),
  );
  if (isIncognito) return outcome;

  const removed = isPrefilledAction(actionId)
    ? findRemovedAnswers(new Questionnaire(questionnaire), response)
    : [];
  dispatch(
    answersSubmitted({
      given: answers.flatMap(({ syncId }) => syncId.flatMap(({ code }) => code ?? [])),
      removed: removed.flatMap(({ syncIds }) => syncIds),
    }),
  );
  if (isSelfCheckAction(actionId)) dispatch(setLastSelfCheckDateTime(new Date().toISOString()));
  if (actionId === selfCheckConstants.HEALTH_PROFILE_ACTION_ID) {
    dispatch(setUserHasHealthProfile(answers.length > 0));
  }
  dispatch(updateFeedItemMeta(metaForTriggeredItems(submission, triggered)));
  reportQuestionnaireResponse(
    task.resource,
    withLocationAndAudience(response, getState(), triggered),
  ).catch((error) => appLogger.warn(error, 'failed to save questionnaireResponse'));
  return outcome;
}

function read<Found extends RawResource>(
  client: ResourceClient,
  reference: RawReference | null | undefined,
): Found {
  const found = client.readResource<Found>(reference?.reference ?? '');
  if (!found) throw new Error(`${Reference.getResourceType(reference)} is not in the query cache`);
  return found;
}

/**
 * Runs one step of a submit. Logs an error of the step instead of throwing it, so that the answers
 * are saved in any case.
 */
async function guarded<Outcome>(
  step: () => Outcome | Promise<Outcome>,
): Promise<Outcome | undefined> {
  try {
    return await step();
  } catch (error) {
    appLogger.warn(error, 'failed to collect DS output from questionnaire');
    return undefined;
  }
}

/** Unarchives the feed items for the new tags and moves them to the top of the home screen. */
function metaForTriggeredItems(
  { homeItems, recommendations }: Submission,
  triggered: Audience,
): FeedItemMeta {
  const assigned = new Date().toISOString();
  const matching = homeItems.filter((item) => matchesAudience(item, triggered));
  return Object.fromEntries([
    ...matching.map(({ guid }) => [guid, { archived: false, assigned }]),
    ...recommendations.map(({ guid }) => [guid, { archived: false }]),
  ]);
}
