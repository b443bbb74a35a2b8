/*
 * Tests the running of decision modules through the public functions of the package: the order of
 * dependencies, scores, triggers, exceptions, errors, visible facts and the formatting of results.
 * Small builders make modules, rules and facts, and `run` passes them to `runModules` with loaders
 * that read from memory. Modules refer to each other by the text of their rules or by the codes in
 * `exceptIf`.
 */
import { expect, test, vi } from 'vitest';
import { CODING_SYSTEM_AUDIENCE, type RawReference } from '@/fhir';
import {
  formatDSResult,
  getAllWithDependencies,
  type RawFact,
  type RawResult,
  type Rule,
  type Ruleset,
  runModules,
} from '.';

/**
 * The id doubles as name and audience code, so results can be checked by `name` and `exceptIf` can
 * refer to the same letter. `more` is spread last and can override the defaults.
 */
const module = (id: string, rules: Rule[] = [], more: Partial<Ruleset> = {}): Ruleset => ({
  id,
  name: id,
  code: [{ system: CODING_SYSTEM_AUDIENCE, code: id }],
  rules,
  ...more,
});
/**
 * A rule that reads another module is what creates a dependency, so `reading('b', 'c')` makes a
 * module depend on b and c.
 */
const reading = (...ids: string[]): Rule[] =>
  ids.map((id) => ({ code: `'DecisionSupportModule/${id}'|source|latest|value`, weight: 1 }));
/**
 * Takes the string apart by character: 'cd' gives references to c and d. Module ids must therefore
 * have one letter here.
 */
const references = (ids: string) =>
  [...ids].map((id) => ({ reference: `DecisionSupportModule/${id}` }));

/**
 * The code serves as link id and sync id. The default response, 'new', is the one that the later
 * `response` constant refers to.
 */
const answer = (code: string, value: unknown, response = 'new'): RawFact => ({
  linkId: code,
  syncId: [{ code }],
  assertedDate: '2021-03-01T08:00:00Z',
  questionnaireResponse: { reference: `QuestionnaireResponse/${response}` },
  data: { value },
});

function run(modules: Ruleset[], wanted: string, facts: RawFact[] = [], context = {}) {
  const loaders = {
    // Returns modules in the order of `modules`, not in that of the request, and leaves out
    // unknown ones without an error. Reporting a missing module is thus left to the code under
    // test.
    loadModules: async (wantedReferences: RawReference[]) =>
      modules.filter(({ id }) =>
        wantedReferences.some(({ reference }) => reference === `DecisionSupportModule/${id}`),
      ),
    loadAllModules: async () => modules,
    loadQuestions: async () => [],
  };
  return runModules(loaders, references(wanted), 'Patient/1', facts, context);
}

test.each([
  { name: 'in the order of loading', modules: { a: '', b: '' }, wanted: 'ba', order: 'a,b' },
  { name: 'after those that they read', modules: { c: 'd', d: '' }, wanted: 'cd', order: 'd,c' },
  { name: 'with dependencies', modules: { a: 'bc', b: 'c', c: '' }, wanted: 'a', order: 'c,b,a' },
])('getAllWithDependencies returns the modules $name', async ({ modules, wanted, order }) => {
  // Spreading the string gives one source for each letter: 'bc' makes two rules and an empty
  // string makes none. In the last row a needs b and c, and b needs c, which leaves c,b,a as the
  // only valid order.
  const rulesets = Object.entries(modules).map(([id, sources]) => module(id, reading(...sources)));
  const sorted = await getAllWithDependencies(references(wanted), async (asked) =>
    rulesets.filter(({ id }) => asked.some(({ reference }) => reference?.endsWith(`/${id}`))),
  );
  expect(sorted.map(({ id }) => id).join()).toBe(order);
});

// Modules that read each other are reported as a dependency cycle. Mutual exceptions fail in
// another way, by exceeding the permitted stack depth, so the two cases expect different messages.
test.each([
  {
    name: 'a reference to a missing module',
    modules: [module('a', reading('x'))],
    message: 'Failed to load referenced modules: DecisionSupportModule/x',
  },
  {
    name: 'modules that read each other',
    modules: [module('a', reading('b')), module('b', reading('a')), module('c')],
    message: 'Cannot break dependency cycle between modules a,b',
  },
  {
    name: 'a module that reads itself',
    modules: [module('a', reading('a'))],
    message: 'Cannot break dependency cycle between modules a',
  },
  {
    name: 'modules that are mutual exceptions',
    modules: [
      module('a', [{ code: '1' }], { exceptIf: [{ code: 'b' }] }),
      module('b', [{ code: '1' }], { exceptIf: [{ code: 'a' }] }),
    ],
    message: 'Could not run dependent CDSS module. Stack depth (10) exceeded',
  },
])('runModules throws for $name', async ({ modules, message }) => {
  await expect(run(modules, 'a')).rejects.toThrow(message);
});

// In the first row the weights 2 and 3 of triggered rules add up to 5; the 8 belongs to a rule
// that is false, yet `ran` counts that rule as well. In the row with failures four of the five
// rules fail, each with its own message, and the last one still adds its weight of 1.
test.each<{ name: string; rules: Rule[]; result: Partial<RawResult> }>([
  {
    name: 'the added weights of triggered rules as score',
    rules: [
      { code: 'true', weight: 2, stringOutType: 'fixed', stringOut: 'Rest' },
      { code: 'false', weight: 8, stringOutType: 'fixed', stringOut: 'Go' },
      { code: '7', weight: 3, stringOutType: 'variable' },
      { code: '1' },
    ],
    result: { score: 5, output: 'Rest; 7; ', stats: { ran: 4, runtime: expect.any(Number) } },
  },
  {
    name: 'no score if no rule triggers',
    rules: [{ code: '0' }, { code: '2', triggerOperator: 'greater than', triggerOperand: 2 }],
    result: { score: undefined, output: '', triggeredAt: undefined, errors: [] },
  },
  {
    name: 'the value of a rule as score',
    rules: [{ code: "'2'", output: 'variable', triggerOperator: 'equal to', triggerOperand: '2' }],
    result: { score: 2 },
  },
  {
    name: 'the score of the rules after a failed one',
    rules: [
      { code: '1 +' },
      { code: "'7'", triggerOperator: 'less than', triggerOperand: 9 },
      { code: '[1]' },
      { code: '1', triggerOperator: 'odd' as 'falsy', triggerOperand: 3 },
      { code: '1', weight: 1 },
    ],
    result: {
      score: 1,
      failedAt: expect.any(String),
      errors: [
        expect.stringContaining('Unexpected end of expression'),
        'Expected a numeric result but got "7" instead',
        "Result can't be an array.",
        'Unsupported trigger "odd 3"',
      ],
    },
  },
])('runModules returns a result with $name', async ({ rules, result }) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { results, newFacts } = await run([module('a', rules, { outputSeparator: '; ' })], 'a');
  expect(results).toEqual([expect.objectContaining(result)]);
  // A result with errors gives no new fact, even if it has a score. A run in which no rule
  // triggers does give one.
  expect(newFacts).toHaveLength(result.errors?.length ? 0 : 1);
});

test.each<{ triggerOperator: Rule['triggerOperator']; belowAtAbove: boolean[] }>([
  { triggerOperator: 'less than', belowAtAbove: [true, false, false] },
  { triggerOperator: 'equal to', belowAtAbove: [false, true, false] },
  { triggerOperator: 'not equal to', belowAtAbove: [true, false, true] },
  { triggerOperator: 'greater or equal to', belowAtAbove: [false, true, true] },
  { triggerOperator: 'greater than', belowAtAbove: [false, false, true] },
])('the rule trigger $triggerOperator 38 is met by 37, 38, 39: $belowAtAbove', async (row) => {
  // The weight of 1 makes the trigger visible: the score is 1 exactly if the rule was triggered.
  // Each code gets a run of its own.
  const isTriggeredBy = async (code: string) => {
    const rule = { code, triggerOperator: row.triggerOperator, triggerOperand: 38, weight: 1 };
    const { results } = await run([module('a', [rule])], 'a');
    return results[0]?.score === 1;
  };
  // `Promise.all` keeps the order of the codes, so the results line up with the columns below, at
  // and above.
  expect(await Promise.all(['37', '38', '39'].map(isTriggeredBy))).toEqual(row.belowAtAbove);
});

// The fever answer triggers the rule of a with weight 3, and 3 is greater than 2, so b scores 1.
// Module a is neither requested nor listed first, which shows that it was loaded as a dependency
// and run before b.
test('a module reads the score of another, and only the requested module is in the results', async () => {
  const rules = [{ code: "'fever'|syncId|latest|value", weight: 3 }];
  const modules = [
    module('b', [{ code: "'DecisionSupportModule/a'|source gt 2", weight: 1 }]),
    module('a', rules),
  ];
  const { results, newFacts } = await run(modules, 'b', [answer('fever', true)]);
  expect(results.map(({ name, score }) => [name, score])).toEqual([['b', 1]]);
  // The score of a is missing from the results but is still among the new facts.
  expect(newFacts.map(({ source }) => source)).toEqual([
    'DecisionSupportModule/a',
    'DecisionSupportModule/b',
  ]);
});

// What counts is the score of the exception, not whether its rule triggered: the rule is the same
// in both rows, but with weight 0 it does not skip module a.
test.each([
  { weight: 1, skipped: true },
  { weight: 0, skipped: false },
])('a module is skipped if its exception scores $weight: $skipped', async ({ weight, skipped }) => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const modules = [
    module('a', [{ code: '1', weight: 1 }], { exceptIf: [{ code: 'b' }] }),
    module('b', [{ code: '1', weight }]),
  ];
  const { results } = await run(modules, 'a');
  // The first result is that of a, because b runs as an exception and was not requested.
  expect(results[0]?.score).toBe(skipped ? undefined : 1);
  expect(results[0]?.messages).toEqual(skipped ? ['Skipped because module(s) b triggered'] : []);
});

test('the exception of a module runs after the modules whose scores the exception reads', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  // Module c scores 3, so b finds more than 2, scores 1 and thereby skips a. If b ran before c, it
  // would find no score and a would run with a score of 1.
  const modules = [
    module('a', [{ code: '1', weight: 1 }], { exceptIf: [{ code: 'b' }] }),
    module('b', [{ code: "'DecisionSupportModule/c'|source gt 2", weight: 1 }]),
    module('c', [{ code: '1', weight: 3 }]),
  ];
  const { results } = await run(modules, 'a');
  expect(results.map(({ name, score }) => [name, score])).toEqual([['a', undefined]]);
});

test('runModules writes no answer into the log or a thrown error', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  // The rule compares a text answer with the number 1, which fails. As b is the exception of a,
  // its failure makes the whole run reject instead of being listed in a result.
  const rule: Rule = {
    code: "'card'|syncId|value",
    triggerOperator: 'less than',
    triggerOperand: 1,
  };
  const modules = [
    module('a', [{ code: '1' }], { exceptIf: [{ code: 'b' }] }),
    module('b', [rule]),
  ];
  // `catch(String)` turns the rejection into text. If the run succeeded, `failure` would be an
  // object and the next check would fail.
  const failure = await run(modules, 'a', [answer('card', 'on|123')]).catch(String);
  expect(failure).toContain('Could not run CDSS Module "b"');
  // Searches the error and the captured warnings together for the digits of the answer.
  expect(`${failure} ${JSON.stringify(warn.mock.calls)}`).not.toContain('123');
});

const response = { reference: 'QuestionnaireResponse/new' };
/**
 * Two answers, one from the current response and one from an old one, and two earlier module
 * results, one with a response and one without. The cases below differ in which of these a rule
 * may see.
 */
const known = [
  answer('fever', 'now'),
  answer('cough', 'before', 'old'),
  { ...answer('', { score: 1 }, 'old'), source: 'DecisionSupportModule/x' },
  // The result of an earlier run that assessed no response.
  { source: 'DecisionSupportModule/x', data: { value: { score: 1 } } },
];

// Naming a response does not hide answers from others: both are seen. Only `strict` limits the
// rules to the named response, which leaves the fever answer.
test.each([
  { context: { questionnaireResponse: response }, sees: 2 },
  { context: { questionnaireResponse: response, strict: true }, sees: 1 },
  { context: {}, sees: 2 },
])(
  'the rules of a module read $sees answers, no earlier results: %j',
  async ({ context, sees }) => {
    // The rule gives the number of facts it sees, and `output: 'variable'` makes that number the
    // score.
    const counting = module('a', [{ code: "''|text|numFacts", output: 'variable' }]);
    const { results } = await run([counting], 'a', known, context);
    expect(results[0]?.score).toBe(sees);
  },
);

// With a precision of 2, 2.345 becomes 2.35, and the maximum is added after a slash. Without a
// precision 2.5 is rounded to 3. A missing score gives no suffix, and neither does a label whose
// module failed.
test.each<[Partial<RawResult>, object]>([
  [{ outputType: 'score', score: 2.345, precision: 2, maxScore: 10 }, { suffix: '2.35/10' }],
  [{ outputType: 'score', score: 2.5 }, { suffix: '3' }],
  [{ outputType: 'score' }, {}],
  [{ outputType: 'label', output: 'Rest' }, { suffix: 'Rest' }],
  [{ outputType: 'label', output: 'Rest', failedAt: '2021-03-01T08:00:00Z' }, {}],
])('formatDSResult formats %j as %j', (result, expected) => {
  const label = { name: 'Risk', display: '' };
  expect(formatDSResult({ ...label, ...result } as RawResult)).toEqual({
    label: 'Risk',
    ...expected,
  });
});

// The threshold is inclusive: a score of 2 is high at threshold 2 and low at 3. Without a
// threshold there is no severity.
test.each([
  { threshold: 3, severity: 'low' },
  { threshold: 2, severity: 'high' },
  { threshold: undefined, severity: undefined },
])('a score of 2 with threshold $threshold has severity $severity', async (row) => {
  const scoring = module('a', [{ code: 'true', weight: 2 }], { threshold: row.threshold });
  const { results } = await run([scoring], 'a');
  expect(results[0]?.severity).toBe(row.severity);
});

test('runModules reads null in a module as a missing value', async () => {
  // The rule without code must neither add to the score nor cause an error, and the one without an
  // operator must trigger on `true` as usual. The casts below are needed because the types do not
  // allow null.
  const rules = [{ code: null }, { code: 'true', weight: 2, triggerOperator: null }];
  const { results } = await run([module('a', rules as never, { exceptIf: null as never })], 'a');
  expect(results).toMatchObject([{ score: 2, errors: [] }]);
});
