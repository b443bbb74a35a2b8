// @vitest-environment happy-dom

import { expect, test, vi } from 'vitest';
import {
  CODING_SYSTEM_AUDIENCE,
  CODING_SYSTEM_SYNC_ID,
  type RawAnswer,
  type RawQuestionnaire,
} from '@/fhir';
import { FactStore } from '@/state';
import { importQnr, importResponse, type Ruleset, runModules } from '.';

/**
 * The link id doubles as the sync id, so the rules below can find the answer to `temperature` with
 * `'temperature'|syncId`.
 */
const question = (linkId: string, type: string) => ({
  linkId,
  type,
  code: [{ system: CODING_SYSTEM_SYNC_ID, code: linkId }],
});

const questionnaire: RawQuestionnaire = {
  id: 'check',
  item: [
    {
      linkId: 'page',
      type: 'group',
      item: [
        question('breathless', 'boolean'),
        question('symptom', 'choice'),
        question('temperature', 'quantity'),
        question('contact', 'date'),
        question('birth', 'date'),
      ],
    },
  ],
};

/**
 * The id doubles as the audience code, so the audiences that `decide` returns name the modules
 * that were triggered.
 */
const module = (id: string, codes: string[], exceptIf: string[] = []): Ruleset => ({
  id,
  name: id,
  code: [{ system: CODING_SYSTEM_AUDIENCE, code: id }],
  rules: codes.map((code) => ({ code, weight: 1 })),
  exceptIf: exceptIf.map((code) => ({ code })),
});

/**
 * `at-risk` comes first although it reads the results of `senior` and `isolate`, so the expected
 * audiences also show that the order of this list does not matter. `watch` counts its facts before
 * it reads `latest|value`: without `optional`, reading a value from an empty search throws, and
 * the right side of `&&` is evaluated only if the left is truthy.
 */
const modules = [
  module('at-risk', [
    "('DecisionSupportModule/senior'|source gt 0) && ('DecisionSupportModule/isolate'|source gt 0)",
  ]),
  module('emergency', ["'breathless'|syncId|optional|latest|value"]),
  module(
    'isolate',
    [
      "'temperature'|syncId|optional gt 37.9",
      "'symptom'|syncId|optional includes any ['cough', 'smell']",
    ],
    ['emergency'],
  ),
  module('senior', ["(now|timeBetween('birth'|syncId|optional|latest|value)) >= 65"]),
  module(
    'watch',
    [
      "('contact'|syncId|numFacts) > 0 && (now|timeBetween('contact'|syncId|latest|value, 'days')) < 14",
    ],
    ['emergency', 'isolate'],
  ),
];

/**
 * Gives the facts of one response. `day` is both its creation and its update time, which is how
 * last week's answers differ from today's.
 */
function respond(id: string, day: string, answers: Record<string, RawAnswer>) {
  const response = {
    id,
    questionnaire: { reference: 'Questionnaire/check' },
    meta: { created: day, lastUpdated: day },
    item: Object.entries(answers).map(([linkId, answer]) => ({ linkId, answer: [answer] })),
  };
  return importResponse(response, importQnr(questionnaire)).map((fact) => fact.toFact());
}

/**
 * Runs all modules for one patient and stores the facts they produce. Facts from earlier runs of
 * modules are filtered out of the input, so a second call starts from the same answers as the
 * first. `now` is fixed, so that ages and intervals do not depend on the day of the test.
 */
async function decide(store: FactStore): Promise<string[]> {
  const { results, newFacts } = await runModules(
    {
      // The slash keeps an id from matching the end of a longer one, as `risk` would match
      // `at-risk`.
      loadModules: async (wanted) =>
        modules.filter(({ id }) => wanted.some(({ reference }) => reference?.endsWith(`/${id}`))),
      loadAllModules: async () => modules,
      loadQuestions: async () => importQnr(questionnaire),
    },
    modules.map(({ id }) => ({ reference: `DecisionSupportModule/${id}` })),
    'Patient/1',
    store.all().filter(({ source }) => !source?.startsWith('DecisionSupportModule/')),
    { questionnaireResponse: { reference: 'QuestionnaireResponse/today' }, now: '2021-03-12' },
  );
  store.bulkInsert(newFacts.map((fact) => fact.toFact()));
  return results.filter(({ triggeredAt }) => triggeredAt).flatMap(({ audiences }) => audiences);
}

const yes = { valueBoolean: true };
const celsius = (value: number) => ({ valueQuantity: { value, unit: 'C' } });

// The cases sit on both sides of each limit. A temperature of 37.9 is not above 37.9, but 38 is. A
// contact 14 days ago is too old, one 13 days ago counts. A birthday tomorrow leaves the age at
// 64, one today makes it 65, and `at-risk` follows since `isolate` is triggered too. In the first
// case 39 degrees would trigger `isolate`, but `emergency` rules it out.
test.each<{ answers: Record<string, RawAnswer>; audiences: string[] }>([
  { answers: { breathless: yes, temperature: celsius(39) }, audiences: ['emergency'] },
  { answers: { breathless: { valueBoolean: false } }, audiences: [] },
  { answers: { temperature: celsius(37.9) }, audiences: [] },
  { answers: { temperature: celsius(38) }, audiences: ['isolate'] },
  { answers: { symptom: { valueCoding: { code: 'smell' } } }, audiences: ['isolate'] },
  { answers: { contact: { valueDate: '2021-02-26' } }, audiences: [] },
  { answers: { contact: { valueDate: '2021-02-27' } }, audiences: ['watch'] },
  {
    answers: { birth: { valueDate: '1956-03-13' }, temperature: celsius(38) },
    audiences: ['isolate'],
  },
  {
    answers: { birth: { valueDate: '1956-03-12' }, temperature: celsius(38) },
    audiences: ['isolate', 'senior', 'at-risk'],
  },
])('runModules gives the audience tags $audiences for %j', async ({ answers, audiences }) => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  // Last week's answers no longer count, even if the question has no answer today.
  const lastWeek = respond('lastWeek', '2021-03-05T08:00:00Z', { breathless: yes });
  const store = new FactStore(lastWeek, (action) => action);
  store.bulkInsert(respond('today', '2021-03-12T08:00:00Z', answers));
  expect((await decide(store)).toSorted()).toEqual(audiences.toSorted());

  // The rules run again whenever the app starts, which must not add facts to the store.
  const stored = store.all().length;
  // One fact from last week, one for each answer of today and one for each module, triggered or
  // not. With two answers that is 1 + 2 + 5 = 8.
  expect(stored).toBe(1 + Object.keys(answers).length + modules.length);
  expect((await decide(store)).toSorted()).toEqual(audiences.toSorted());
  expect(store.all()).toHaveLength(stored);
});
