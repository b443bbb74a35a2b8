/*
 * Offers a button that creates a series of symptom tracker check-ins without anyone answering
 * questions. The component gathers the plan, its symptom tracker action and the care plan, and the
 * button stays disabled until all are there. Each check-in then builds a task and an empty
 * response, stores the response and, unless `skipUpdate` is set, completes the task and submits it
 * as `ActionTask` does. Progress is shown after each one.
 */
import Button from '@mui/material/Button';
import { useState } from 'react';
import { type ResourceClient, useQueryClient } from '@/core/query';
import { type AppStore, useAppSelector, useAppStore } from '@/core/store';
import {
  type RawCarePlan,
  type RawPlanDefinition,
  type RawPlanDefinitionAction,
  type RawQuestionnaire,
  type RawResource,
  Reference,
  TaskStatus,
} from '@/fhir';
import { buildState, Questionnaire } from '@/questionnaire/engine';
import { buildNewResponse, buildSavedResponse, SaveType } from '@/questionnaireScreens';
import { usePlanDefinitionBundle } from '@/shell/bundle';
import { selectContentStatus, selectProvince } from '@/state';
import { appLogger, selfCheckConstants } from '@/vocabulary';
import { buildActionTask } from './buildActionTask';
import { readRelated } from './readRelated';
import { recordTaskChanges } from './recordTaskChanges';
import { submitResponse } from './submitResponse';

const checkInCount = 20;

type GeneratorProps = {
  /** Whether to save the responses without running the modules or sending reports. */
  skipUpdate?: boolean;
};

type CheckIn = GeneratorProps & {
  client: ResourceClient;
  store: AppStore;
  action: RawPlanDefinitionAction;
  bundleId: string;
  carePlan: RawCarePlan;
  planDefinition: RawPlanDefinition;
  related: readonly RawResource[];
};

/** Submits one unanswered check-in. */
async function submitCheckIn({ action, carePlan, skipUpdate, ...checkIn }: CheckIn): Promise<void> {
  const { client, bundleId, planDefinition, related } = checkIn;
  // Each check-in gets a task of its own, so that the responses do not share one.
  const task = buildActionTask(action, carePlan, planDefinition);
  const readResource = <Found,>(reference: string) => readRelated<Found>(related, reference);
  const unsaved = await buildNewResponse(task, { readResource });
  // If the lookup yields nothing, an empty resource takes its place and the questionnaire is built
  // from that.
  const questionnaire = new Questionnaire(
    readResource<RawQuestionnaire>(unsaved.questionnaire?.reference ?? '') ?? {},
  );
  const answers = buildState(questionnaire.questions, unsaved);
  const response = buildSavedResponse(unsaved, questionnaire, answers, SaveType.submit);
  // Stored before the `skipUpdate` exit, so the response is in the bundle in both modes. With
  // `skipUpdate` the task is neither completed nor recorded.
  client.addBundleEntry(bundleId, response);
  if (skipUpdate) return;

  task.questionnaireResponse = Reference.to(response);
  const completed = { ...task.resource, status: TaskStatus.completed };
  // The arguments are evaluated first, so the completed task is recorded before the submit starts,
  // and the submit works with the care plan which that step returns.
  await submitResponse({
    ...checkIn,
    task,
    response,
    carePlan: recordTaskChanges(client, bundleId, completed, response),
    isIncognito: false,
    // Generated check-ins log no analytics event and change no feed items.
    logEvent: () => {},
    homeItems: [],
    recommendations: [],
  });
}

/** Fills the symptom history for testers, as twenty real check-ins would. */
export function TrackerResponseGenerator({ skipUpdate }: GeneratorProps) {
  const client = useQueryClient();
  const store = useAppStore();
  const { plandefinition, related, bundle } = usePlanDefinitionBundle(
    useAppSelector(selectProvince),
    useAppSelector(selectContentStatus),
    true,
  );
  // Undefined until the first click, then the number of finished check-ins. Any number, even 0,
  // keeps the button disabled.
  const [generated, setGenerated] = useState<number>();

  const action = plandefinition?.action?.find(
    ({ id }) => id === selfCheckConstants.SYMPTOM_TRACKER_ACTION_ID,
  );
  const carePlan = bundle?.filterEntry<RawCarePlan>('CarePlan')[0];
  // Falsy until the plan, the action, the care plan and the bundle's id are all available.
  const checkIn = plandefinition &&
    action &&
    carePlan &&
    bundle?.id && {
      ...{ client, store, action, carePlan, related, skipUpdate },
      planDefinition: plandefinition,
      bundleId: bundle.id,
    };

  async function generate(): Promise<void> {
    if (!checkIn) return;
    // Set before the first wait, so that a second click cannot start a parallel run.
    setGenerated(0);
    // One after another: each reads the facts and the care plan that the one before wrote.
    for (let count = 1; count <= checkInCount; count += 1) {
      await submitCheckIn(checkIn);
      // Counts only finished check-ins: if the third one fails, the loop ends and the text stays
      // at "2 of 20 generated".
      setGenerated(count);
    }
  }

  // The status element is present before a run, because screen readers announce changes to a live
  // region that already exists.
  return (
    <>
      <Button
        variant="outlined"
        disabled={!checkIn || generated !== undefined}
        onClick={() =>
          generate().catch((error) => appLogger.error(error, 'A check-in could not be generated'))
        }
      >
        Generate Symptom Tracker Responses
      </Button>
      <div role="status">
        {generated !== undefined && `${generated} of ${checkInCount} generated`}
      </div>
    </>
  );
}

export default TrackerResponseGenerator;
