/*
 * Evaluates a stored questionnaire response again with the current decision support. The index
 * entry leads to the response, the response to its questionnaire, and both go to the rules
 * together with the app's facts.
 */
import type { Store } from 'redux';
import { importQnr, type Result } from '../../../decision';
import type { RawQuestionnaire, RawQuestionnaireResponse, Task } from '../../../fhir';
import { runTaskDecisionSupport } from '../../../selfcheck/action';
import { FactStore, type ResponseIndexEntry, selectAppFacts } from '../../../shell/state';
import type { ResourceClient } from '../../query';
import type { RootState } from '../../store';

/** What the rules that the device now has make of an earlier response. */
export async function rerunVaccineScreening(
  client: ResourceClient,
  { dispatch, getState }: Store<RootState>,
  task: Task,
  { responseReference }: ResponseIndexEntry,
): Promise<Result[]> {
  const response = client.readResource<RawQuestionnaireResponse>(responseReference);
  const questionnaire = client.readResource<RawQuestionnaire>(
    response?.questionnaire?.reference ?? '',
  );
  // Either one may be missing from the client; the promise then rejects, so callers must handle
  // that.
  if (!response || !questionnaire) throw new Error('The last screening is not on the device');

  // Starts from the facts as they are now, and gets dispatch along with them.
  const factStore = new FactStore(selectAppFacts(getState()), dispatch);
  return runTaskDecisionSupport(client, task, response, factStore, importQnr(questionnaire));
}
