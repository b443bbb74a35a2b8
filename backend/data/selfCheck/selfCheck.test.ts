/*
 * Runs the real questionnaires and decision modules from `planDefinitions` against sample answers,
 * and checks which tags come out. Each test goes through `decide`, which finds an action in the
 * plan, turns the answers into facts and runs the modules that the action refers to. The
 * self-assessment tests go one step further and check the title of the feed item that the
 * resulting tag selects. Because the tables use the real data, a renamed question, code or tag
 * shows up here.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { importQnr, importResponse, type Ruleset, runModules } from '@/decision';
import { pickBestFeedItem } from '@/feed/pickBestFeedItem';
import {
  PlanDefinition,
  type RawAnswer,
  type RawPlanDefinition,
  type RawQuestionnaire,
  Task,
} from '@/fhir';
import { selfCheckConstants } from '../../appConstants';
import { feedItems } from '../feedItems';
import { planDefinitions } from '../planDefinitions';

const {
  SELF_ASSESSMENT_ACTION_ID,
  STATUS_CHECK_IN_ACTION_ID,
  VACCINE_ADVERSE_EVENTS_ACTION_ID,
  VACCINE_SCREENING_ACTION_ID,
} = selfCheckConstants;
/**
 * The plan definitions are either a single result or one result per language. In the second case
 * the English one is tested.
 */
const { results, reverseIncludes } =
  'results' in planDefinitions ? planDefinitions : planDefinitions.en;
/**
 * Only the first plan is used, so all the actions tested below must be in it.
 */
const plan = new PlanDefinition(results[0] as RawPlanDefinition);
const modules = reverseIncludes.DecisionSupportModule as unknown as Ruleset[];

// Keeps `console.info` quiet, so that its messages do not fill the test output.
beforeEach(() => {
  vi.spyOn(console, 'info').mockReturnValue();
});

type Answer = boolean | string | RawAnswer;

/**
 * Lets the tables stay short: `true` becomes `{ valueBoolean: true }`, and "mild" becomes `{
 * valueCoding: { code: 'mild' } }`. Anything else, such as a quantity, has to be a complete answer
 * already.
 */
function toAnswer(answer: Answer): RawAnswer {
  if (typeof answer === 'boolean') return { valueBoolean: answer };
  return typeof answer === 'string' ? { valueCoding: { code: answer } } : answer;
}

/** Runs the action's modules on the answers, and returns the tags of those that trigger. */
async function decide(actionId: string, answers: Record<string, Answer>) {
  const action = plan.findAction(actionId);
  const family = action?.getTaskInput(Task.inputCodes.questionnaireFamily)?.valueReference;
  // The slash before the id makes the whole last part of the reference count. Without it, the id
  // "tracker" would also match a reference that ends in "/my-tracker".
  const questionnaire = reverseIncludes.Questionnaire?.find(({ id }) =>
    family?.reference?.endsWith(`/${id}`),
  ) as RawQuestionnaire;
  const questions = importQnr(questionnaire);
  const response = {
    id: 'response',
    questionnaire: { reference: `Questionnaire/${questionnaire.id}` },
    item: Object.entries(answers).map(([linkId, answer]) => ({
      linkId,
      answer: [toAnswer(answer)],
    })),
  };
  const facts = importResponse(response, questions);
  // Each answer must become one fact. An answer lost on the way would leave its rule false, and a
  // test that expects no effect from it would pass for the wrong reason.
  expect(facts).toHaveLength(Object.keys(answers).length);

  const found = await runModules(
    {
      // Returns the modules in the order of `modules`, not in the order in which they were asked
      // for.
      loadModules: async (wanted) =>
        modules.filter(({ id }) => wanted.some(({ reference }) => reference?.endsWith(`/${id}`))),
      loadAllModules: async () => modules,
      loadQuestions: async () => questions,
    },
    action
      ?.getTaskInputsForType(Task.inputCodes.decisionSupportModule)
      .flatMap(({ valueReference }) => valueReference ?? []),
    'Patient/1',
    facts,
    { questionnaireResponse: { reference: 'QuestionnaireResponse/response' } },
  );
  // A module that failed has not triggered either, so without this check an error in a rule could
  // pass for a rule that is false. Comparing with an empty list prints the failed results.
  expect(found.results.filter(({ failedAt }) => failedAt)).toEqual([]);
  return found.results
    .filter(({ triggeredAt }) => triggeredAt)
    .flatMap(({ audiences }) => audiences);
}

/**
 * A complete set of answers without any symptom, contact or journey. Each row below changes only
 * what it is about. Unchanged, it triggers just the carry-on module, which needs nothing more than
 * an answer to `emergency-signs`.
 */
const well = {
  'emergency-signs': false,
  'age-group': '18-to-64',
  'health-condition': false,
  'care-setting': false,
  fever: false,
  cough: 'none',
  'short-of-breath': 'none',
  'smell-or-taste': false,
  'throat-or-nose': 'none',
  'aches-or-tiredness': 'none',
  stomach: false,
  'close-contact': false,
  travel: false,
};

/**
 * These are the English titles of the feed items, compared character by character, including the
 * curly apostrophe. They are not the `display` texts of the modules, although two of them read the
 * same.
 */
const callNow = 'Call 9-1-1 now';
const callToday = 'Talk to a health professional today';
const getTested = 'Stay home and get tested';
const stayHome = 'Stay home for now, even if you feel well';
const carryOn = 'You don’t need to stay home or get tested right now';

// The rows go from the least to the most urgent advice. A higher risk counts only together with a
// symptom: being 65 or over with a close contact still means staying home, but with a fever it
// means calling today. The same answer can also weigh differently: "moderate" leads to a test for
// a cough, but to a call for shortness of breath.
test.each<[Partial<typeof well>, string]>([
  [{}, carryOn],
  [{ 'age-group': '65-and-over', 'health-condition': true, 'care-setting': true }, carryOn],

  [{ 'close-contact': true }, stayHome],
  [{ travel: true }, stayHome],
  [{ 'close-contact': true, 'age-group': '65-and-over' }, stayHome],

  [{ fever: true }, getTested],
  [{ cough: 'mild' }, getTested],
  [{ cough: 'moderate' }, getTested],
  [{ 'short-of-breath': 'mild' }, getTested],
  [{ 'smell-or-taste': true }, getTested],
  [{ 'throat-or-nose': 'mild' }, getTested],
  [{ 'aches-or-tiredness': 'moderate' }, getTested],
  [{ stomach: true }, getTested],
  [{ fever: true, 'close-contact': true, travel: true, 'age-group': 'under-18' }, getTested],

  [{ cough: 'severe' }, callToday],
  [{ 'throat-or-nose': 'severe' }, callToday],
  [{ 'aches-or-tiredness': 'severe' }, callToday],
  [{ 'short-of-breath': 'moderate' }, callToday],
  [{ 'short-of-breath': 'severe' }, callToday],
  [{ fever: true, 'age-group': '65-and-over' }, callToday],
  [{ cough: 'mild', 'health-condition': true }, callToday],
  [{ stomach: true, 'care-setting': true }, callToday],

  [{ 'emergency-signs': true, cough: 'severe', travel: true }, callNow],
])('the self-assessment of a healthy person with %j recommends "%s"', async (answers, advice) => {
  const tags = await decide(SELF_ASSESSMENT_ACTION_ID, { ...well, ...answers });
  // Several modules can have a true rule at once, as in the last row. Their `unless` lists must
  // leave exactly one tag.
  expect(tags).toHaveLength(1);

  const items = feedItems('VELMORA').filter(({ locale }) => locale === 'en');
  // Gives items without a `pubDate` an empty one; an item's own date replaces it because it is
  // spread later.
  const recommendations = items
    .filter(({ screen }) => screen === 'recommendation')
    .map((item) => ({ pubDate: '', ...item }));
  // The two general tags are passed along with the assessment's tag, so the specific item has to
  // win against items meant for everybody. If nothing is picked, the title is undefined and the
  // test fails.
  expect(pickBestFeedItem(recommendations, ['*', 'everyone', ...tags])?.title).toBe(advice);
});

// This is the real situation after a yes, since the later pages stay hidden. It also shows that
// rules about unanswered questions do not fail.
test('a self-assessment gives the 9-1-1 tag if its only answer is a yes to the emergency signs', async () => {
  const tags = await decide(SELF_ASSESSMENT_ACTION_ID, { 'emergency-signs': true });
  expect(tags).toEqual(['assessment:911']);
});

test.each([
  ['check-in-symptoms', 'trelvo2:red'],
  ['check-in-travel', 'trelvo2:red'],
  ['check-in-contact', 'trelvo2:red'],
  ['check-in-told-to-isolate', 'trelvo2:red'],
  [undefined, 'trelvo2:green'],
])('a status check-in (question answered with yes: %s) gives the tag %s', async (question, tag) => {
  // `check-in-travel` is left out, so every row but its own also covers a check-in without that
  // answer. For the green row `question` is undefined, and spreading it adds nothing.
  const answers = {
    'check-in-symptoms': false,
    'check-in-contact': false,
    'check-in-told-to-isolate': false,
    ...(question && { [question]: true }),
  };
  expect(await decide(STATUS_CHECK_IN_ACTION_ID, answers)).toEqual([tag]);
});

// The last row meets two conditions that could each give a tier, and expects `tier1` alone.
test.each([
  [{}, 'tierN'],
  [{ 'age-group': '65-and-over' }, 'tier2'],
  [{ 'health-condition': true }, 'tier2'],
  [{ 'care-setting': true, 'age-group': '65-and-over' }, 'tier1'],
])('the vaccine tier of somebody with %j is %s', async (changes, tier) => {
  const answers = {
    'age-group': '18-to-64',
    'health-condition': false,
    'care-setting': false,
    ...changes,
  };
  expect(await decide(VACCINE_SCREENING_ACTION_ID, answers)).toEqual([`vaccine:screening:${tier}`]);
});

// Checks both sides of the limit in both units: 104 °F is (104 − 32) × 5/9 = 40 °C and counts as
// severe, while 103.9 °F is about 39.94 °C and does not.
test.each([
  [{ value: 39.9, unit: 'C' }, 'mild'],
  [{ value: 40, unit: 'C' }, 'severe'],
  [{ value: 103.9, unit: 'F' }, 'mild'],
  [{ value: 104, unit: 'F' }, 'severe'],
  [null, 'mild'],
])(
  'after a vaccination the temperature %j leads to the advice for a %s reaction',
  async (taken, advice) => {
    // With `null` the spread adds nothing, so the temperature stays unanswered and the advice must
    // still be the mild one.
    const answers = {
      'reaction-allergic': false,
      ...(taken && { 'reaction-temperature': { valueQuantity: taken } }),
    };
    const tags = await decide(VACCINE_ADVERSE_EVENTS_ACTION_ID, answers);
    expect(tags).toEqual([`vaccine:adverseEvents:${advice}`]);
  },
);
