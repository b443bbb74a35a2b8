import { type Question, type Result, type Ruleset, runModules } from '@/decision';
import { getCFC, type RawQuestionnaireResponse, Reference, Task } from '@/fhir';
import type { FactStore } from '@/state';
import { withDerivedQuestions } from './derivePostalCodeAudienceFacts';
import { findModules } from './planModules';

const { drimFlags, drimCalculatedAt } = Task.inputCodes;
const ownOutputs: readonly (string | undefined)[] = [drimFlags.code, drimCalculatedAt.code];

/** Runs the task's modules on the facts and stores their results in the task's outputs. */
export async function runTaskDecisionSupport(
  modules: readonly Ruleset[],
  task: Task,
  response: RawQuestionnaireResponse,
  factStore: FactStore,
  questions: readonly Question[],
): Promise<Result[]> {
  const { results, newFacts } = await runModules(
    {
      loadModules: async (references) => findModules(modules, references),
      loadAllModules: async () => modules,
      loadQuestions: async () => withDerivedQuestions(questions),
    },
    task.decisionSupportModules,
    task.for,
    factStore.all().filter(({ source }) => !source?.startsWith('DecisionSupportModule')),
    { questionnaireResponse: Reference.to(response) },
  );
  factStore.bulkInsert(newFacts.map((fact) => fact.toFact()));

  const others = (task.output ?? []).filter(({ type }) => !ownOutputs.includes(getCFC(type)));
  const flags = results.filter(({ triggeredAt, failedAt }) => triggeredAt || failedAt);
  task.output = [...others, ...flags.map((result) => result.asTaskInput())];
  return results;
}
