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
type QuestionnaireFamily = RawResource & { current?: RawReference };

/** Returns a resource that came with the task's plan, such as a questionnaire. */
export type ReadResource = <Found = RawResource>(reference: string) => Found | undefined;

type Source = {
  readResource: ReadResource;
  loadPatientFacts?: LoadPatientFacts;
  /** Returns the earlier response that holds the file of a fact. */
  readEarlierResponse?: (reference: string) => RawQuestionnaireResponse | undefined;
};

/** Builds a response to the current version of the task's questionnaire, prefilled with facts. */
export async function buildNewResponse(
  task: Task,
  { readResource, loadPatientFacts, readEarlierResponse }: Source,
): Promise<RawQuestionnaireResponse> {
  const { questionnaire, questionnaireResponse } = await buildTaskQuestionnaireResponse(task, {
    getLatestQuestionnaire: (familyId) => {
      const family = readResource<QuestionnaireFamily>(`QuestionnaireFamily/${familyId}`);
      const { reference } = family?.current ?? {};
      return reference ? readResource<RawQuestionnaire>(reference) : undefined;
    },
    queryForPatient: () => [],
  });
  const facts = (await loadPatientFacts?.(questionnaireResponse.subject)) ?? [];
  const response =
    facts.length > 0
      ? (await loadPrefill()).prefillResponse(
          questionnaire,
          questionnaireResponse,
          facts,
          readEarlierResponse,
        )
      : questionnaireResponse;

  const now = new Date().toISOString();
  return { ...response, id: newId(), meta: { created: now, lastUpdated: now } };
}
