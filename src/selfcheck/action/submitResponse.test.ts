/*
 * Runs `submitResponse` against a real store and a stubbed network, and checks what a submit
 * leaves behind: tags, facts, feed items, the logged event and the reported response. Each test
 * goes through `submit`, which fills a new store with the person's earlier state, builds a task
 * from the given modules and returns the outcome. Requests are collected in `sent`, which is
 * emptied before each test, so a test can also prove that nothing was reported.
 */
import { createMemoryHistory } from 'history';
import { beforeEach, expect, test, vi } from 'vitest';
import { shellSliceReducers } from '@/core/appState';
import { languageReducer } from '@/core/language';
import { runtimeConfig } from '@/core/settings';
import { configureStore } from '@/core/store';
import type { Ruleset } from '@/decision';
import {
  CODING_SYSTEM_AUDIENCE,
  CODING_SYSTEM_SYNC_ID,
  type RawQuestionnaireItem,
  type RawResource,
  Task,
} from '@/fhir';
import {
  actionCompleted,
  answersSubmitted,
  type FactRecord,
  selectAppFacts,
  selectAudience,
  selectFeedItemMeta,
  selectLastSelfCheckDateTime,
  selectResponseIndex,
  setAudience,
  setFacts,
  setPostalCode,
} from '@/state';
import { covidAppReducer } from '@/state/covidAppReducer';
import { selfCheckConstants } from '@/vocabulary';
import { submitResponse } from './submitResponse';

const { SELF_ASSESSMENT_ACTION_ID, POSTAL_CODE_SYNC_CODE } = selfCheckConstants;

/**
 * The rules of the modules find an answer by its sync id, not by its `linkId`. The two differ for
 * the `home` question, whose sync id marks it as the postal code.
 */
const question = (linkId: string, type: string, syncId = linkId): RawQuestionnaireItem => ({
  linkId,
  type,
  code: [{ system: CODING_SYSTEM_SYNC_ID, code: syncId }],
});

const module = (id: string, audiences: string[], ...rules: string[]): Ruleset => ({
  resourceType: 'DecisionSupportModule',
  id,
  code: audiences.map((audience) => ({ system: CODING_SYSTEM_AUDIENCE, code: audience })),
  rules: rules.map((code) => ({ code, weight: 1 })),
});

const homeItem = { screen: 'home', title: '', content: '', pubDate: '' };

const questionnaire = {
  resourceType: 'Questionnaire',
  id: 'questionnaire',
  item: [question('fever', 'boolean'), question('home', 'string', POSTAL_CODE_SYNC_CODE)],
};
const response = {
  resourceType: 'QuestionnaireResponse',
  id: 'response',
  questionnaire: { reference: 'Questionnaire/questionnaire' },
  item: [
    { linkId: 'fever', answer: [{ valueBoolean: true }] },
    { linkId: 'home', answer: [{ valueString: 'G1A 1A1' }] },
  ],
};

type Sent = { path: string; body?: Record<string, unknown> };
const sent: Sent[] = [];
/**
 * A function rather than a fixed reply, so that a test can also let the request throw. It also
 * gives each request a new `Response`, whose body can be read only once.
 */
let answerPostalCode: () => Response;

beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
  sent.length = 0;
  answerPostalCode = () => Response.json({ audiences: ['geo:north'] });
  Object.assign(runtimeConfig.settings, {
    API_ENDPOINT: 'https://api.test',
    CLOUD_API_ENDPOINT: 'https://cloud.test',
  });
  vi.spyOn(console, 'info').mockReturnValue();
  vi.spyOn(console, 'warn').mockReturnValue();
  // The request is recorded before it is answered, so it is in `sent` even if the reply fails.
  // Requests other than the postal-code look-up get their own audience back.
  vi.stubGlobal('fetch', async (address: string, { body }: RequestInit = {}) => {
    const request = {
      path: new URL(address).pathname,
      body: body ? JSON.parse(String(body)) : undefined,
    };
    sent.push(request);
    if (request.path.endsWith('postalCodeAudience')) return answerPostalCode();
    return Response.json({ audiences: request.body?.audience });
  });
});

/**
 * With fever answered as true, the first module gives `a` and `c`, and the second, its negation,
 * gives nothing. The third depends on the region that the postal-code reply names, not on an
 * answer.
 */
const usualModules = [
  module('with-fever', ['a', 'c'], "'fever'|syncId|latest|value"),
  module('without', ['b'], "!('fever'|syncId|latest|value)"),
  module('north', ['north'], "'postal-code-audience'|syncId|optional includes 'geo:north'"),
];

/** A person with earlier tags submits the response. */
async function submit({
  actionId = SELF_ASSESSMENT_ACTION_ID,
  audience = ['everyone', 'web', 'a', 'b'],
  earlierTags = [] as string[],
  isIncognito = false,
  modules = usualModules as readonly Ruleset[],
  missing = [] as string[],
  facts = [] as FactRecord[],
  removed = [] as string[],
} = {}) {
  const store = configureStore({
    history: createMemoryHistory(),
    slices: { language: languageReducer, omv: covidAppReducer, ...shellSliceReducers },
    sagas: [],
  });
  store.dispatch(setAudience(audience));
  // `setAudience` sets tags without saying where they came from. Tags that an earlier submit gave
  // must go through `actionCompleted`, because `submitResponse` looks them up in the response
  // index.
  if (earlierTags.length > 0) {
    const tags = { removed: [], added: earlierTags, isScored: true };
    store.dispatch(actionCompleted(actionId, 'QuestionnaireResponse/earlier', { tags }));
  }
  store.dispatch(setPostalCode('G1A 1A1'));
  store.dispatch(setFacts(facts));
  store.dispatch(answersSubmitted({ given: [], removed }));
  const { inputCodes, outputCodes } = Task;
  // The ids in `missing` are named in the task but have no module in `related`. The usual modules
  // are in `related` in any case, so a module can be at hand without being an input of the task.
  const task = new Task({
    resourceType: 'Task',
    id: 'task',
    definitionUri: actionId,
    input: [...modules.map(({ id }) => id), ...missing].map((id) =>
      Task.buildIOForCode(inputCodes.decisionSupportModule, {
        valueReference: { reference: `DecisionSupportModule/${id}` },
      }),
    ),
    output: [
      Task.buildIOForCode(outputCodes.questionnaireResponse, {
        valueReference: { reference: 'QuestionnaireResponse/response' },
      }),
    ],
  });
  const logEvent = vi.fn();
  // `audience` is an empty list both when no module triggered and when the answers could not be
  // scored. The response index tells the two apart.
  const { audience: added } = (await submitResponse({
    store,
    logEvent,
    task,
    response,
    related: [questionnaire, ...new Set([...usualModules, ...modules])] as RawResource[],
    carePlan: { resourceType: 'CarePlan', id: 'care-plan' },
    planDefinition: { resourceType: 'PlanDefinition', id: 'plan' },
    isIncognito,
    homeItems: [
      { ...homeItem, id: 1, guid: 'for-c', audiences: [{ reference: 'c' }] },
      { ...homeItem, id: 2, guid: 'for-b', audiences: [{ reference: 'b' }] },
    ],
    recommendations: [],
  })) ?? { audience: [] };
  const root = store.getState();
  // Undefined if the answers could not be scored.
  const triggered = selectResponseIndex(root)[actionId]?.at(-1)?.unscored ? undefined : added;
  return { root, task, triggered, event: logEvent.mock.calls[0]?.[1] };
}

/**
 * Tags that start with `action.` come neither from the modules nor from the audience given to
 * `submit`, so they are left out of the comparison.
 */
const ownTags = (tags: readonly string[]) => tags.filter((tag) => !tag.startsWith('action.'));
const report = () => sent.find(({ path }) => path === '/api/v1/ombrivo/response')?.body;

test('a submit replaces the tags of earlier answers and reports the response', async () => {
  const { root, task, triggered, event } = await submit();
  expect(triggered).toEqual(['a', 'c', 'north']);
  expect(ownTags(selectAudience(root))).toEqual(['everyone', 'web', 'a', 'c', 'north']);
  expect(selectLastSelfCheckDateTime(root)).toBeDefined();
  // Only the item for `c` gets an entry. The one for `b` does not, although the person had that
  // tag before, since the new answers no longer give it.
  expect(selectFeedItemMeta(root)).toEqual({
    'for-c': { archived: false, assigned: expect.any(String) },
  });
  expect(event).toMatchObject({ recommendations: triggered, answers: { fever: { value: true } } });
  // An array in `toMatchObject` must match in length, while `{}` matches any object. The task
  // starts with one output, so three mean that the submit added two.
  expect(report()).toMatchObject({
    task: { id: 'task', output: [{}, {}, {}] },
    questionnaireResponse: {
      id: 'response',
      extension: [
        { valueObject: { postalCodes: ['G1A 1A1'], geolocation: null } },
        { valueObject: { audience: triggered } },
      ],
    },
  });
  expect(task.questionnaireResponse?.reference).toBe('QuestionnaireResponse/response');
});

// The look-up fails in three ways: no connection, a reply of the wrong shape and an error status.
// Only `north` needs the region, so `a` and `c` must still be set and the response still be
// reported.
test.each([
  [
    'a failed postal-code request',
    () => {
      throw new TypeError('Failed to fetch');
    },
  ],
  ['an invalid postal-code reply', () => Response.json({ audiences: 'everyone' })],
  ['a postal-code reply 503', () => new Response(null, { status: 503 })],
])('submitResponse scores the answers but sets no region tag after %s', async (_case, answer) => {
  answerPostalCode = answer;
  const { root, triggered } = await submit();
  expect(triggered).toEqual(['a', 'c']);
  expect(ownTags(selectAudience(root))).toEqual(['everyone', 'web', 'a', 'c']);
  expect(report()).toBeDefined();
});

test('a new postal code replaces the region of an earlier one', async () => {
  const before = await submit();
  answerPostalCode = () => Response.json({ audiences: ['geo:south'] });
  const earlier = { reference: 'QuestionnaireResponse/earlier' };
  // The facts are moved to another response because `submitResponse` replaces those of the
  // response being submitted. Under the old reference the earlier region could vanish for that
  // reason alone, and the test would prove nothing.
  const facts = selectAppFacts(before.root).map((fact) => ({
    ...fact,
    questionnaireResponse: earlier,
  }));
  expect((await submit({ facts })).triggered).toEqual(['a', 'c']);
});

test.each([false, true])(
  'an answer counts that was removed before and is given again (incognito: %s)',
  async (isIncognito) => {
    const { triggered } = await submit({ removed: ['fever'], isIncognito });
    expect(triggered).toContain('a');
  },
);

// One unknown module leaves the whole check unscored, although the usual ones are at hand. Their
// tags go all the same: `a` and `b` are removed and nothing is added.
test('a submit removes the tags of an earlier result when a module is missing', async () => {
  const { root, triggered } = await submit({ missing: ['unknown'] });
  expect(triggered).toBeUndefined();
  expect(ownTags(selectAudience(root))).toEqual(['everyone', 'web']);
  expect(report()).toMatchObject({ questionnaireResponse: { id: 'response' } });
});

// Without modules there are no codes to read tags from. `carry-on` can be removed only because the
// response index still holds it.
test('a submit removes the tags of earlier answers when all modules are missing', async () => {
  const options = { audience: ['everyone'], earlierTags: ['carry-on'], modules: [] };
  const { root } = await submit({ ...options, missing: ['unknown'] });
  expect(ownTags(selectAudience(root))).toEqual(['everyone']);
});

const fever = "'fever'|syncId|latest|value";
/**
 * No question has this sync id, so the rule fails instead of being false.
 */
const broken = "'no such question'|syncId|latest|value";
const [redTag, greenTag] = ['trelvo2:red', 'trelvo2:green'] as const;
const exceptIf = (...codes: string[]) => ({ exceptIf: codes.map((code) => ({ code })) });
const red = module('red', [redTag], fever);
const green = module('green', [greenTag], fever);
const failing = module('failing', ['amber'], broken);

// An undefined outcome means unscored, an empty one scored without a tag. A failed module beside
// green gives undefined, since green is dropped and nothing is left, but beside red it gives red.
// A skipped module does not count as failed.
test.each([
  { name: 'only a failed module', modules: [failing], outcome: undefined },
  { name: 'a failed and a red module', modules: [failing, red], outcome: [redTag] },
  {
    name: 'a skipped module that would fail',
    modules: [{ ...failing, ...exceptIf('c') }],
    outcome: [],
  },
  { name: 'a failed and a green module', modules: [failing, green], outcome: undefined },
  {
    name: 'red, failed and excluded green modules',
    modules: [failing, red, { ...green, ...exceptIf('amber', redTag) }],
    outcome: [redTag],
  },
  {
    name: 'a red module of which one rule fails',
    modules: [module('red', [redTag], broken, fever), { ...green, ...exceptIf(redTag) }],
    outcome: [redTag],
  },
])('a status check-in with $name sets the tags $outcome', async ({ modules, outcome }) => {
  // The person starts with the green tag, and no case expects it to stay, whether or not the
  // check-in could be scored.
  const { root, triggered } = await submit({
    actionId: selfCheckConstants.STATUS_CHECK_IN_ACTION_ID,
    audience: ['everyone', greenTag],
    modules,
  });
  expect(triggered).toEqual(outcome);
  expect(ownTags(selectAudience(root))).toEqual(['everyone', ...(outcome ?? [])]);
});

test('an incognito check changes no data on the device and sends no answers', async () => {
  const { root, triggered, event } = await submit({ isIncognito: true });
  expect(triggered).toEqual(['a', 'c', 'north']);
  // Compared without `ownTags`, so an added `action.` tag would fail the test too.
  expect(selectAudience(root)).toEqual(['everyone', 'web', 'a', 'b']);
  expect(selectAppFacts(root)).toEqual([]);
  expect(selectFeedItemMeta(root)).toEqual({});
  expect(selectLastSelfCheckDateTime(root)).toBeUndefined();
  expect(report()).toBeUndefined();
  expect(event).toMatchObject({ recommendations: triggered, answers: undefined });
});

// Neither a module nor an earlier submit names the green tag here. It goes because a status
// check-in removes green in any case.
test('a status check-in whose modules are missing removes an earlier green tag', async () => {
  const { root } = await submit({
    actionId: selfCheckConstants.STATUS_CHECK_IN_ACTION_ID,
    audience: ['everyone', 'trelvo2:green'],
    modules: [],
    missing: ['missing'],
  });
  expect(ownTags(selectAudience(root))).toEqual(['everyone']);
});
