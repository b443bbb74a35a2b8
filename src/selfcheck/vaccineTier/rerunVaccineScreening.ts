import type { Store } from 'redux';
import { keyByReference, type ResourceClient } from '@/core/query';
import type { RootState } from '@/core/store';
import { importQnr, type Question, QuestionnaireItemAccessor, type Result } from '@/decision';
import type {
  RawAnswer,
  RawQuestionnaire,
  RawQuestionnaireResponse,
  RawReference,
  RawResource,
  Task,
} from '@/fhir';
import { AnswerConverter } from '@/questionnaire/answers';
import { Questionnaire } from '@/questionnaire/engine';
import { codeOfOption, type QuestionItem } from '@/questionnaire/model';
import {
  type FactRecord,
  FactStore,
  type ResponseIndexEntry,
  selectAppFacts,
  selectRemovedAnswers,
  syncIdsOf,
} from '@/state';
import { isAnswerOf, planModules, runTaskDecisionSupport } from '../action';

/**
 * Scores an earlier response to the vaccine screening by the current rules. Returns undefined if
 * the screening has a new question by now, or no longer offers a given answer: the rules would
 * take either for a "no".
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
  const { responseItems } = new QuestionnaireItemAccessor({ response });
  const isOutdated = [...new Questionnaire(current).questions.values()].some((question) =>
    responseItems.get(question.linkId)?.answer?.some((answer) => !isOffered(question, answer)),
  );
  if (isOutdated) return undefined;

  const factStore = new FactStore(facts, dispatch);
  const questions = importQnr(questionnaire);
  return runTaskDecisionSupport(
    planModules(related),
    task,
    response,
    factStore,
    questions,
    selectRemovedAnswers(getState()),
  );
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

/** Whether the question can still be answered like this. */
function isOffered(question: QuestionItem, answer: RawAnswer): boolean {
  const { options = [] } = question;
  const { valueCoding } = answer;
  // A select also shows an earlier choice that is no option any more, but the rules don't know it.
  const isListed =
    !valueCoding ||
    options.length === 0 ||
    options.some((option) => codeOfOption(option) === codeOfOption(valueCoding));
  return isListed && AnswerConverter.shownFromFhir(question, [answer]) !== undefined;
}
