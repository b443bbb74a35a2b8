import {
  moduleReference,
  type RawReference,
  type Referable,
  Reference,
  withoutNulls,
} from '@/fhir';
import type { Fact, StoredFact } from '../facts/fact';
import { importDecisionSupportResult } from '../facts/importDecisionSupportResult';
import { filterFactsForContext, type LoadQuestions, type RunContext } from './applicableFacts';
import { getAllWithDependencies, type LoadModules } from './getAllWithDependencies';
import { Module } from './module';
import type { Result } from './result';
import type { Ruleset } from './ruleset';

/** Functions of the caller that load modules and questions. */
type ModuleLoaders = {
  /** Leaves out modules that it cannot find. */
  loadModules: LoadModules;
  loadAllModules: () => Promise<readonly Ruleset[]>;
  loadQuestions: LoadQuestions;
};

/**
 * Runs the requested modules and, before them, the modules whose results they read. `results` has
 * only the requested ones. `newFacts` has the results of all modules without errors, to be stored.
 */
export async function runModules(
  loaders: ModuleLoaders,
  references: readonly RawReference[] | undefined,
  subject: Referable,
  facts: Iterable<Fact | StoredFact>,
  context: RunContext,
): Promise<{ results: Result[]; newFacts: Fact[] }> {
  const results: Result[] = [];
  const newFacts: Fact[] = [];
  if (!references?.length) return { results, newFacts };

  const dependencies = withoutNulls(await loaders.loadAllModules());
  const loadModules: LoadModules = (missing) => loaders.loadModules(missing).then(withoutNulls);
  const modules = await getAllWithDependencies(references, loadModules, dependencies);
  const person = await filterFactsForContext(facts, context, loaders.loadQuestions);
  const wanted = new Set(references.map(({ reference }) => reference));
  const subjectReference = subject ? Reference.to(subject) : undefined;

  for (const ruleset of modules) {
    const result = await new Module({ ruleset, dependencies, person, context }).run();
    if (wanted.has(moduleReference(ruleset.id))) results.push(result);

    const fact = importDecisionSupportResult(result, subjectReference, context);
    person.facts.push(fact);
    if (result.errors.length === 0) newFacts.push(fact);
  }
  return { results, newFacts };
}
