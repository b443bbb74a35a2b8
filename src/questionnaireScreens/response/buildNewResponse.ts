import type { ResourceClient } from '@/core/query';
import type { StoredFact } from '@/decision';
import type {
  RawQuestionnaire,
  RawQuestionnaireResponse,
  RawReference,
  RawResource,
  Task,
} from '@/fhir';
import { buildTaskQuestionnaireResponse } from '@/questionnaire/engine';
import { newId } from '@/vocabulary';
import { loadPrefill } from './loadPrefill';

/** Loads the facts about the subject with which a new response is prefilled. */
export type LoadPatientFacts = (
  subject: RawReference | undefined,
) => readonly StoredFact[] | Promise<readonly StoredFact[]>;

/** All versions of a questionnaire. */
export type QuestionnaireFamily = RawResource & { current?: RawReference };

type Source = {
  client: Pick<ResourceClient, 'readResource'>;
  loadPatientFacts?: LoadPatientFacts;
};

/** Builds a response to the current version of the task's questionnaire, prefilled with facts. */
export async function buildNewResponse(
  task: Task,
  { client, loadPatientFacts }: Source,
): Promise<RawQuestionnaireResponse> {
  const { questionnaire, questionnaireResponse } = await buildTaskQuestionnaireResponse(task, {
    getLatestQuestionnaire: (familyId) => {
      const family = client.readResource<QuestionnaireFamily>(`QuestionnaireFamily/${familyId}`);
      const { reference } = family?.current ?? {};
      return reference ? client.readResource<RawQuestionnaire>(reference) : undefined;
    },
    queryForPatient: () => [],
  });
  const facts = (await loadPatientFacts?.(questionnaireResponse.subject)) ?? [];
  const response =
    facts.length > 0
      ? (await loadPrefill()).prefillResponse(questionnaire, questionnaireResponse, facts)
      : questionnaireResponse;

  const now = new Date().toISOString();
  return { ...response, id: newId(), meta: { created: now, lastUpdated: now } };
}
