import { DateTime } from 'luxon';
import { type RawFact, type Rule, type Ruleset, runModules } from '@/decision';
import { CODING_SYSTEM_AUDIENCE } from '@/fhir';

const questions = 250;
const days = 20;
const response = { reference: 'QuestionnaireResponse/today' };

/**
 * Facts from the same questions, answered on each of 20 days. The dates are made with Luxon, as in
 * the app, so that its one-time initialisation happens before the measurement.
 */
function buildFacts(): RawFact[] {
  return Array.from({ length: questions * days }, (_, place) => {
    const question = place % questions;
    const day = Math.floor(place / questions);
    const date = DateTime.utc(2021, 3, 1).plus({ days: day }).toJSDate().toISOString();
    return {
      resourceType: 'Fact',
      source: `question-${question}`,
      linkId: `question-${question}`,
      syncId: [{ code: `sync-${question}` }],
      snomed: [{ code: `${386661000 + question}`, display: 'Fever' }],
      assertedDate: date,
      importedDate: date,
      questionnaireResponse:
        day === days - 1 ? response : { reference: `QuestionnaireResponse/${day}` },
      data:
        question % 2 ? { value: day % 2 === 0, type: 'Boolean' } : { value: 37, type: 'Integer' },
    };
  });
}

/** Modules with five rules each. Every tenth module also reads the result of the one before it. */
function buildModules(): Ruleset[] {
  return Array.from({ length: 200 }, (_, module) => {
    const sync = (offset: number) => `'sync-${(module * 5 + offset) % questions}'|syncId`;
    const codes = [
      `${sync(0)}|optional|latest|value`,
      `(${sync(1)}|latest|value) is true`,
      `${sync(2)} gt 38 || ${sync(3)} gt 38`,
      `${sync(4)}|within('14 days')|optional|numFacts`,
      module % 10 ? `now|timeBetween('1980-06-15') > 65` : `${386661000 + module}|snomed|count`,
    ];
    if (module % 10 === 9) codes.push(`'DecisionSupportModule/${module - 1}'|source|numFacts`);
    return {
      id: String(module),
      name: `module ${module}`,
      code: [{ system: CODING_SYSTEM_AUDIENCE, code: `audience-${module}` }],
      rules: codes.map((code): Rule => ({ code, weight: 1 })),
    };
  });
}

/** Milliseconds from the stored facts to the results of all modules and the new facts to store. */
export async function measureDecision(): Promise<number> {
  const facts = buildFacts();
  const modules = buildModules();
  const references = modules.map(({ id }) => ({ reference: `DecisionSupportModule/${id}` }));
  const loaders = {
    loadModules: async () => modules,
    loadAllModules: async () => modules,
    loadQuestions: async () => [],
  };
  const start = performance.now();
  const { newFacts } = await runModules(loaders, references, 'Patient/1', facts, {
    questionnaireResponse: response,
  });
  for (const fact of newFacts) fact.toFact();
  return performance.now() - start;
}
