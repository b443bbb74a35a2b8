/*
 * Feeds stored facts to the task's modules, then writes the outcome to two places: new facts go
 * into the fact store and flags into the task, which is changed in place. The caller gets all
 * results, including those of modules that did not trigger.
 */
import { type Question, type Result, type Ruleset, runModules } from '@/decision';
import { getCFC, type RawQuestionnaireResponse, Reference, Task } from '@/fhir';
import { type FactStore, withoutRemoved } from '@/state';
import { withDerivedQuestions } from './derivePostalCodeAudienceFacts';
import { findModules } from './planModules';

const { drimFlags, drimCalculatedAt } = Task.inputCodes;
const ownOutputs: readonly (string | undefined)[] = [drimFlags.code, drimCalculatedAt.code];

/**
 * Runs the task's modules on the facts and stores their results in the task's outputs. The modules
 * do not see the answers whose sync ids are in `removedAnswers`.
 */
export async function runTaskDecisionSupport(
  modules: readonly Ruleset[],
  task: Task,
  response: RawQuestionnaireResponse,
  factStore: FactStore,
  questions: readonly Question[],
  removedAnswers: readonly string[],
): Promise<Result[]> {
  // Facts that came from a module are held back, so a run does not build on the conclusions of an
  // earlier one.
  const facts = withoutRemoved(factStore.all(), removedAnswers).filter(
    ({ source }) => !source?.startsWith('DecisionSupportModule'),
  );
  const { results, newFacts } = await runModules(
    {
      loadModules: async (references) => findModules(modules, references),
      loadAllModules: async () => modules,
      loadQuestions: async () => withDerivedQuestions(questions),
    },
    task.decisionSupportModules,
    task.for,
    facts,
    { questionnaireResponse: Reference.to(response) },
  );
  factStore.bulkInsert(newFacts.map((fact) => fact.toFact()));

  // Earlier flags are dropped before the new ones are added, so repeated runs don't pile up.
  // Outputs of other types stay.
  const others = (task.output ?? []).filter(({ type }) => !ownOutputs.includes(getCFC(type)));
  // A failed module is recorded as well.
  const flags = results.filter(({ triggeredAt, failedAt }) => triggeredAt || failedAt);
  task.output = [...others, ...flags.map((result) => result.asTaskInput())];
  return results;
}
