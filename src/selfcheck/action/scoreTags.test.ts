/*
 * Checks `scoreTags` with a table of cases, each giving the modules of a check, their results and
 * sometimes the tags of earlier answers. A case states which tags must go, which must come and
 * whether the check counts as scored. The helpers build results that triggered, failed or did
 * neither, and a tag doubles as the id of its module.
 */
import { expect, test } from 'vitest';
import { Result } from '@/decision';
import { CODING_SYSTEM_AUDIENCE } from '@/fhir';
import { selfCheckConstants } from '@/vocabulary';
import { scoreTags } from './scoreTags';

const { SELF_ASSESSMENT_ACTION_ID, STATUS_CHECK_IN_ACTION_ID, UNKNOWN_VACCINE_TIER } =
  selfCheckConstants;

const time = '2021-03-12T08:00:00Z';
const codeOf = (tag: string) => [{ system: CODING_SYSTEM_AUDIENCE, code: tag }];
/**
 * A result gets its tag only as a code, while `scoreTags` reads `audiences`, so `Result` has to
 * derive one from the other. Without an outcome the module ran but did not trigger, and its tag
 * must not be added.
 */
const result = (tag: string, outcome: { triggeredAt?: string; failedAt?: string } = {}) =>
  new Result({
    module: {},
    output: '',
    errors: [],
    details: [],
    messages: [],
    stats: { ran: 1 },
    code: codeOf(tag),
    ...outcome,
  });
const triggered = (tag: string) => result(tag, { triggeredAt: time });
const failed = (tag: string) => result(tag, { failedAt: time });
const [red, green] = ['trelvo2:red', 'trelvo2:green'] as const;
const tier = 'vaccine:screening:tier1';

// `toEqual` compares the order too: the tags of the modules come first, then green or the earlier
// tags, then the unknown vaccine tier. An empty list of results is scored without a tag, whereas
// undefined results leave the check unscored.
test.each([
  {
    name: 'one module that triggered',
    tags: ['a', 'b'],
    results: [triggered('a'), result('b')],
    scored: { removed: ['a', 'b'], added: ['a'], isScored: true },
  },
  {
    name: 'no module that triggered',
    tags: ['a'],
    results: [result('a')],
    scored: { removed: ['a'], added: [], isScored: true },
  },
  { name: 'no modules', tags: [], results: [], scored: { removed: [], added: [], isScored: true } },
  {
    name: 'modules that could not run',
    tags: ['a', 'b'],
    results: undefined,
    scored: { removed: ['a', 'b'], added: [], isScored: false },
  },
  {
    name: 'a failed module and one that triggered',
    tags: ['a', 'b'],
    results: [failed('a'), triggered('b')],
    scored: { removed: ['a', 'b'], added: ['b'], isScored: true },
  },
  {
    name: 'a failed module and the green one',
    tags: [red, green],
    results: [failed(red), triggered(green)],
    scored: { removed: [red, green], added: [], isScored: false },
  },
  {
    name: 'a status check-in without its modules',
    actionId: STATUS_CHECK_IN_ACTION_ID,
    tags: [],
    results: undefined,
    scored: { removed: [green], added: [], isScored: false },
  },
  {
    name: 'a self-assessment whose modules set other tags by now',
    tags: ['b'],
    results: [triggered('b')],
    earlierTags: ['a'],
    scored: { removed: ['b', 'a'], added: ['b'], isScored: true },
  },
  {
    name: 'a vaccine tier',
    tags: [tier],
    results: [triggered(tier)],
    scored: { removed: [tier, UNKNOWN_VACCINE_TIER], added: [tier], isScored: true },
  },
])(
  'scoreTags of $name',
  ({ actionId = SELF_ASSESSMENT_ACTION_ID, tags, results, earlierTags = [], scored }) => {
    const modules = tags.map((tag) => ({ id: tag, code: codeOf(tag) }));
    expect(scoreTags({ actionId, modules, results, earlierTags })).toEqual(scored);
  },
);
