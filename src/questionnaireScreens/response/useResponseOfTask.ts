import { useEffect, useEffectEvent, useState } from 'react';
import { questionnaireFamilyResource, useQueryClient, useResourceQuery } from '@/core/query';
import { useAppStore } from '@/core/store';
import {
  type RawQuestionnaire,
  type RawQuestionnaireResponse,
  type RawReference,
  Reference,
} from '@/fhir';
import { appLogger } from '@/vocabulary';
import { selectFormPristine } from '../slice/qnrSelectors';
import { QNR_FORM_MODEL } from '../slice/questionnaireResponseForms';
import { buildNewResponse, type QuestionnaireFamily } from './buildNewResponse';
import type { TaskResponseOptions } from './taskResponseOptions';

/**
 * Reads the task's response and questionnaire from the query cache. Builds a new response if the
 * task has none, or if a newer version of the questionnaire arrives before the person has answered.
 */
export function useResponseOfTask(options: TaskResponseOptions) {
  const { bundleId, task, loadPatientFacts } = options;
  const client = useQueryClient();
  const store = useAppStore();
  const [attempt, setAttempt] = useState(0);
  const [initError, setInitError] = useState<Error>();
  // Writing to the query cache does not render this component again, but `setBuiltId` does.
  const [, setBuiltId] = useState<string>();

  const read = <Found>(reference: RawReference | null | undefined) =>
    reference?.reference ? client.readResource<Found>(reference.reference) : undefined;
  const questionnaireResponse = read<RawQuestionnaireResponse>(task.questionnaireResponse);
  const questionnaireResource = read<RawQuestionnaire>(questionnaireResponse?.questionnaire);

  const familyId = Reference.getReferenceId(task.questionnaireFamily);
  const { data: family } = useResourceQuery(questionnaireFamilyResource, {
    fetchPolicy: 'cache-only',
    variables: { id: familyId },
    skip: !familyId,
  });
  const latest = (family as QuestionnaireFamily | undefined)?.current?.reference;
  const isOutdated =
    latest !== undefined && latest !== questionnaireResponse?.questionnaire?.reference;

  const build = useEffectEvent(async (signal: AbortSignal) => {
    const isUntouched = selectFormPristine(QNR_FORM_MODEL)(store.getState()) !== false;
    if (questionnaireResource && !(isOutdated && isUntouched)) return;

    setInitError(undefined);
    try {
      const response = await buildNewResponse(task, { client, loadPatientFacts });
      if (signal.aborted) return;
      task.questionnaireResponse = Reference.to(response);
      client.writeResource(task.resource);
      client.addBundleEntry(bundleId, response);
      setBuiltId(response.id);
    } catch (error) {
      appLogger.error(error, 'Failed to build new questionnaire response');
      if (!signal.aborted) setInitError(new Error('Failed to initialize questionnaire'));
    }
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each dependency must restart `build`.
  useEffect(() => {
    const leaving = new AbortController();
    void build(leaving.signal);
    return () => leaving.abort();
  }, [task.id, latest, attempt]);

  return {
    questionnaireResponse,
    questionnaireResource,
    initLoading: !questionnaireResource && !initError,
    initError,
    retry: () => setAttempt(attempt + 1),
  };
}
