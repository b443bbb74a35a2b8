import type { Store } from 'redux';
import type { ResourceClient } from '@/core/query';
import type { RootState } from '@/core/store';
import { importQnr, type Result, type Ruleset } from '@/decision';
import type { RawQuestionnaire, RawQuestionnaireResponse, Task } from '@/fhir';
import { FactStore, type ResponseIndexEntry, selectAppFacts } from '@/state';
import { runTaskDecisionSupport } from '../action';

/** Scores an earlier response to the vaccine screening by the current rules. */
export async function rerunVaccineScreening(
  client: ResourceClient,
  { dispatch, getState }: Store<RootState>,
  task: Task,
  modules: readonly Ruleset[],
  { responseReference }: ResponseIndexEntry,
): Promise<Result[]> {
  const response = client.readResource<RawQuestionnaireResponse>(responseReference);
  const questionnaire = client.readResource<RawQuestionnaire>(
    response?.questionnaire?.reference ?? '',
  );
  if (!response || !questionnaire) throw new Error('The last screening is not on the device');

  const factStore = new FactStore(selectAppFacts(getState()), dispatch);
  return runTaskDecisionSupport(modules, task, response, factStore, importQnr(questionnaire));
}
