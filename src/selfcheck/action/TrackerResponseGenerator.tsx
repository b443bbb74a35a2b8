import Button from '@mui/material/Button';
import { useEffect, useEffectEvent, useState } from 'react';
import { useQueryClient } from '@/core/query';
import { useAppSelector, useAppStore } from '@/core/store';
import type { Ruleset } from '@/decision';
import type { RawCarePlan, RawPlanDefinition, RawPlanDefinitionAction, RawTask } from '@/fhir';
import { buildState } from '@/questionnaire/engine';
import { SaveType, useTaskQuestionnaireResponse } from '@/questionnaireScreens';
import { usePlanDefinitionBundle } from '@/shell/bundle';
import { selectContentStatus, selectProvince } from '@/state';
import { selfCheckConstants } from '@/vocabulary';
import { buildActionTask } from './buildActionTask';
import { planModules } from './planModules';
import { recordTaskChanges } from './recordTaskChanges';
import { submitResponse } from './submitResponse';

const checkInCount = 20;

type GeneratorProps = {
  /** Whether to save the responses without running the modules or sending reports. */
  skipUpdate?: boolean;
};

type CheckInProps = GeneratorProps & {
  action: RawPlanDefinitionAction;
  bundleId: string;
  carePlan: RawCarePlan;
  planDefinition: RawPlanDefinition;
  modules: readonly Ruleset[];
  onEnd: (isSubmitted: boolean) => void;
};

/** Submits one unanswered check-in as soon as its response is built. */
function GeneratedTrackerResponse(props: CheckInProps) {
  const { action, bundleId, carePlan, planDefinition, modules, skipUpdate, onEnd } = props;
  const client = useQueryClient();
  const store = useAppStore();
  const [task] = useState(() => buildActionTask(action, carePlan, planDefinition));

  async function updateTask(changes: Partial<RawTask>): Promise<void> {
    if (skipUpdate) return;
    await submitResponse({
      client,
      store,
      task,
      carePlan: recordTaskChanges(client, bundleId, { ...task.resource, ...changes }),
      planDefinition,
      modules,
      isIncognito: false,
      // Generated check-ins log no analytics event and change no feed items.
      logEvent: () => {},
      homeItems: [],
      recommendations: [],
    });
  }

  const { questionnaire, questionnaireResponse, initLoading, handleSubmit } =
    useTaskQuestionnaireResponse({ bundleId, task, updateTask });

  const submit = useEffectEvent(async () => {
    const state = questionnaire && buildState(questionnaire.questions, questionnaireResponse);
    onEnd(state ? await handleSubmit(state, SaveType.submit) : false);
  });
  useEffect(() => {
    if (!initLoading) void submit();
  }, [initLoading]);

  return null;
}

/** Fills the symptom history for testers, as twenty real check-ins would. */
export function TrackerResponseGenerator({ skipUpdate }: GeneratorProps) {
  const { plandefinition, related, bundle } = usePlanDefinitionBundle(
    useAppSelector(selectProvince),
    useAppSelector(selectContentStatus),
    true,
  );
  const [isStarted, setIsStarted] = useState(false);
  const [outcomes, setOutcomes] = useState<boolean[]>([]);

  const action = plandefinition?.action?.find(
    ({ id }) => id === selfCheckConstants.SYMPTOM_TRACKER_ACTION_ID,
  );
  const carePlan = bundle?.filterEntry<RawCarePlan>('CarePlan')[0];
  const work =
    plandefinition && action && carePlan && bundle?.id
      ? {
          action,
          carePlan,
          planDefinition: plandefinition,
          modules: planModules(related),
          bundleId: bundle.id,
        }
      : undefined;

  return (
    <>
      <Button variant="outlined" disabled={!work} onClick={() => setIsStarted(true)}>
        Generate Symptom Tracker Responses
      </Button>
      <div role="status">
        {isStarted && `${outcomes.filter(Boolean).length} of ${checkInCount} generated`}
      </div>
      {/* One after another: each reads the facts and the care plan that the one before wrote. */}
      {work && isStarted && outcomes.length < checkInCount && (
        <GeneratedTrackerResponse
          key={`generateResponse-${outcomes.length}`}
          {...work}
          skipUpdate={skipUpdate}
          onEnd={(isSubmitted) => setOutcomes([...outcomes, isSubmitted])}
        />
      )}
    </>
  );
}

export default TrackerResponseGenerator;
