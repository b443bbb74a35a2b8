import type { Store } from 'redux';
import { keyByReference, type ResourceClient } from '@/core/query';
import type { RootState } from '@/core/store';
import { importQnr, type Question, QuestionnaireItemAccessor, type Result } from '@/decision';
import type {
  RawQuestionnaire,
  RawQuestionnaireResponse,
  RawReference,
  RawResource,
  Task,
} from '@/fhir';
import {
  type FactRecord,
  FactStore,
  type ResponseIndexEntry,
  selectAppFacts,
  syncIdsOf,
} from '@/state';
import { planModules, runTaskDecisionSupport } from '../action';

/**
 * Scores an earlier response to the vaccine screening by the current rules. Returns undefined if
 * the screening has a new question by now: its missing answer would count as "no".
 * `related` are the questionnaires and modules that came with the plan.
 */
export async function rerunVaccineScreening(
  client: ResourceClient,
  { dispatch, getState }: Store<RootState>,
  task: Task,
  related: readonly RawResource[],
  { responseReference }: ResponseIndexEntry,
): Promise<Result[] | undefined> {
  const response = client.readResource<RawQuestionnaireResponse>(responseReference);
  const questionnaire = client.readResource<RawQuestionnaire>(
    response?.questionnaire?.reference ?? '',
  );
  if (!response || !questionnaire) throw new Error('The last screening is not on the device');

  const current = findCurrentQuestionnaire(task, related);
  if (!current) throw new Error('The questionnaire of the screening did not come with its plan');
  const facts = selectAppFacts(getState());
  const answers = facts.filter((fact) => isAnswerOf(fact, responseReference));
  if (importQnr(current).some((question) => isNew(question, response, answers))) return undefined;

  const factStore = new FactStore(facts, dispatch);
  const questions = importQnr(questionnaire);
  return runTaskDecisionSupport(planModules(related), task, response, factStore, questions);
}

function findCurrentQuestionnaire(
  task: Task,
  related: readonly RawResource[],
): RawQuestionnaire | undefined {
  const resources: Record<string, RawResource & { current?: RawReference }> =
    keyByReference(related);
  const family = resources[task.questionnaireFamily?.reference ?? ''];
  return resources[family?.current?.reference ?? ''];
}

const isAnswerOf = ({ questionnaireResponse }: FactRecord, response: string) =>
  (questionnaireResponse as RawReference | undefined)?.reference === response;

/**
 * Whether the answered version lacked the question. A response has an item for each question, also
 * for those without an answer. The rules find an answer by its sync ids, so these must be the same.
 */
function isNew(
  { linkId, questionType, syncId }: Question,
  response: RawQuestionnaireResponse,
  answers: readonly FactRecord[],
): boolean {
  if (questionType === 'group' || questionType === 'display') return false;
  if (!new QuestionnaireItemAccessor({ response }).responseItems.has(linkId ?? '')) return true;
  const answer = answers.find((fact) => fact.linkId === linkId);
  return answer !== undefined && syncId.some(({ code = '' }) => !syncIdsOf(answer).includes(code));
}
