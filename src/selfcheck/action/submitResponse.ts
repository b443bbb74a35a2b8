import type { Store } from 'redux';
import { AnalyticsEventName, type LogEvent } from '@/core/analytics';
import { waitWithLimit } from '@/core/requests';
import { watchForSignOut } from '@/core/session';
import { type RootState, takeForeignChanges } from '@/core/store';
import { factsToAnswers, importQnr, importResponse } from '@/decision';
import { type FeedItem, matchesAudience } from '@/feed';
import type {
  RawCarePlan,
  RawPlanDefinition,
  RawQuestionnaire,
  RawQuestionnaireResponse,
  RawResource,
  Task,
} from '@/fhir';
import { findRemovedAnswers, Questionnaire } from '@/questionnaire/engine';
import {
  type Audience,
  actionCompleted,
  answersSubmitted,
  applyScoredTags,
  type FactRecord,
  FactStore,
  type FeedItemMeta,
  isSelfCheckAction,
  responseSubmitted,
  selectAppFacts,
  selectAudience,
  selectRemovedAnswers,
  selectResponseIndex,
  selectSubmits,
  setFacts,
  setLastSelfCheckDateTime,
  setUserHasHealthProfile,
  updateFeedItemMeta,
} from '@/state';
import { appLogger, selfCheckConstants } from '@/vocabulary';
import type { SubmittedCheck } from '../recommendation';
import { derivePostalCodeAudienceFacts } from './derivePostalCodeAudienceFacts';
import { isAnswerOf } from './isAnswerOf';
import { isPrefilledAction } from './isPrefilledAction';
import { selectLaterResults, selectLaterSubmits, withoutLater } from './laterResults';
import { findModules, planModules } from './planModules';
import { readRelated } from './readRelated';
import { reportQuestionnaireResponse } from './reportQuestionnaireResponse';
import { runTaskDecisionSupport } from './runTaskDecisionSupport';
import { scoreTags } from './scoreTags';
import { withLocationAndAudience } from './withLocationAndAudience';

type Submission = {
  store: Store<RootState>;
  logEvent: LogEvent;
  task: Task;
  response: RawQuestionnaireResponse;
  carePlan: RawCarePlan;
  planDefinition: RawPlanDefinition;
  /** The questionnaires and decision modules that came with `planDefinition`. */
  related: readonly RawResource[];
  /** The answers are about somebody else. No data of the user changes, and no answers are sent. */
  isIncognito: boolean;
  homeItems: readonly FeedItem[];
  recommendations: readonly FeedItem[];
};

export type SubmitOutcome = {
  /** The tags that the answers add. */
  audience: Audience;
  /** Lets the next screen find the result. */
  check: SubmittedCheck;
};

const otherTabsPatienceInMs = 1000;

/**
 * Scores the answers, updates the device's tags and facts, and reports the response. Returns
 * undefined if the person signs out meanwhile: then nothing more is stored or sent.
 */
export async function submitResponse(submission: Submission): Promise<SubmitOutcome | undefined> {
  const { store, task, response, isIncognito } = submission;
  const hasSignedOut = watchForSignOut();
  const { getState } = store;
  const dispatch: typeof store.dispatch = (event) =>
    hasSignedOut() ? event : store.dispatch(event);
  const date = new Date().toISOString();
  const actionId = task.definitionUri ?? '';
  const responseReference = `QuestionnaireResponse/${response.id}`;
  const questionnaire = findQuestionnaire(submission);
  const modules = planModules(submission.related);

  const questions = importQnr(questionnaire);
  const answers = importResponse(response, questions);
  const answerFacts = answers.map((fact) => fact.toFact());
  // The answers of an earlier, failed try are replaced.
  const withAnswers = (facts: readonly FactRecord[]) => [
    ...facts.filter((fact) => !isAnswerOf(fact, responseReference)),
    ...answerFacts,
  ];
  const factsAtSubmit = withAnswers(isIncognito ? [] : selectAppFacts(getState()));
  const earlierSubmits = selectSubmits(getState()) ?? [];
  const submit = { actionId, responseReference, isIncognito, earlierSubmits };
  dispatch(responseSubmitted(responseReference));
  if (!isIncognito) {
    // Stored before the look-up of the postal code, because people may close the app meanwhile.
    const removed = isPrefilledAction(actionId)
      ? findRemovedAnswers(new Questionnaire(questionnaire), response)
      : [];
    dispatch(setFacts(factsAtSubmit));
    dispatch(
      answersSubmitted({
        given: answers.flatMap(({ syncId }) => syncId.flatMap(({ code }) => code ?? [])),
        removed: removed.flatMap(({ syncIds }) => syncIds),
      }),
    );
  }

  const regionFacts = await derivePostalCodeAudienceFacts(answers);
  // During the look-up the person may have submitted other answers, also in another tab. Those must
  // not be scored with these, and their results stay.
  if (regionFacts.length > 0) {
    const reading = takeForeignChanges(store, { key: 'omv' });
    await waitWithLimit(reading, otherTabsPatienceInMs, () => undefined);
  }
  const isNewest = selectLaterSubmits(getState(), submit).length === 0;
  const factStore = new FactStore(
    isNewest && !isIncognito ? withAnswers(selectAppFacts(getState())) : factsAtSubmit,
    dispatch,
    isIncognito || !isNewest,
  );
  const region = regionFacts.map((fact) => fact.toFact());
  factStore.bulkInsert(region);
  if (!isNewest && !isIncognito) {
    dispatch(setFacts([...withAnswers(selectAppFacts(getState())), ...region]));
  }
  const removedAnswers = isIncognito ? [] : selectRemovedAnswers(getState());

  const results = await guarded(() =>
    runTaskDecisionSupport(modules, task, response, factStore, questions, removedAnswers),
  );
  if (hasSignedOut()) return undefined;

  const tags = scoreTags({
    actionId,
    modules: findModules(modules, task.decisionSupportModules),
    results,
    earlierTags: (selectResponseIndex(getState())[actionId] ?? []).flatMap(
      ({ tags }) => tags ?? [],
    ),
  });
  const later = selectLaterResults(getState(), submit);
  const changes = withoutLater(tags, later);
  const audience = applyScoredTags(selectAudience(getState()), changes);
  dispatch(
    actionCompleted(actionId, responseReference, {
      date,
      incognito: isIncognito,
      tags: changes,
      later,
    }),
  );
  const newestDate = later.action ? date : selectResponseIndex(getState())[actionId]?.at(-1)?.date;
  const outcome = {
    audience: tags.added,
    check: { actionId, responseReference, newestDate: newestDate ?? date, isIncognito },
  };
  await guarded(() =>
    submission.logEvent(AnalyticsEventName.questionnaireSubmitted, {
      taskReference: task.reference,
      questionnaireFamilyReference: new Questionnaire(questionnaire).questionnaireFamily?.reference,
      carePlanReference: `CarePlan/${submission.carePlan.id}`,
      questionnaireReference: `Questionnaire/${questionnaire.id}`,
      questionnaireResponseReference: responseReference,
      recommendations: tags.added,
      audience,
      answers: isIncognito ? undefined : factsToAnswers([...answers, ...regionFacts], questions),
      planDefinitionReference: `PlanDefinition/${submission.planDefinition.id}`,
      actionId,
    }),
  );
  if (isIncognito) return outcome;

  if (!later.action) {
    if (isSelfCheckAction(actionId)) dispatch(setLastSelfCheckDateTime(new Date().toISOString()));
    if (actionId === selfCheckConstants.HEALTH_PROFILE_ACTION_ID) {
      dispatch(setUserHasHealthProfile(answers.length > 0));
    }
  }
  dispatch(updateFeedItemMeta(metaForTriggeredItems(submission, tags.added)));
  reportQuestionnaireResponse(
    task.resource,
    withLocationAndAudience(response, getState(), tags.added),
  ).catch((error) => appLogger.warn(error, 'failed to save questionnaireResponse'));
  return outcome;
}

function findQuestionnaire({ response, related }: Submission): RawQuestionnaire {
  const { reference = '' } = response.questionnaire ?? {};
  const found = readRelated<RawQuestionnaire>(related, reference);
  if (!found) throw new Error('The questionnaire did not come with its plan');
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
