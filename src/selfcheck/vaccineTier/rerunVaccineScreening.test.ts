/*
 * Checks when an old screening response may be scored by new rules. Each row describes the
 * questionnaire as it is now, while the response always answers the same first version. The test
 * puts the old answers into a store as facts, writes the current questionnaire and the response to
 * the cache, builds a task that refers to both by way of a family and a module, and compares the
 * outcome with the row.
 */
import { createMemoryHistory } from 'history';
import { expect, test } from 'vitest';
import { extendQueryClient, queryClient } from '@/core/query';
import { configureStore } from '@/core/store';
import { importQnr, importResponse } from '@/decision';
import {
  CODING_SYSTEM_AUDIENCE,
  CODING_SYSTEM_SYNC_ID,
  type RawQuestionnaire,
  type RawQuestionnaireItem,
  type RawQuestionnaireResponse,
  Task,
} from '@/fhir';
import { answersSubmitted, setFacts } from '@/state';
import { covidAppReducer } from '@/state/covidAppReducer';
import { rerunVaccineScreening } from './rerunVaccineScreening';

/**
 * The rows share this client and use the same resource ids, so each row writes its own
 * questionnaire before scoring.
 */
const client = extendQueryClient(queryClient);
const { inputCodes } = Task;

type TestQuestion = Partial<RawQuestionnaireItem> & { linkId: string; syncId?: string };

/**
 * The sync id defaults to the `linkId`, so `{ linkId: 'care' }` changes both, while an explicit
 * `syncId` changes only the code that rules search by. The response has no item for the 'page'
 * group, which must not count as a new question.
 */
const questionnaireOf = (questions: TestQuestion[]): RawQuestionnaire => ({
  resourceType: 'Questionnaire',
  id: 'screening',
  item: [
    { linkId: 'page', type: 'group' },
    ...questions.map(({ linkId, syncId = linkId, ...settings }) => ({
      linkId,
      type: 'boolean',
      ...settings,
      code: [{ system: CODING_SYSTEM_SYNC_ID, code: syncId }],
    })),
  ],
});

const careHome = { linkId: 'care-home' };
const pregnant = { linkId: 'pregnant' };
const ageOf = (...codes: string[]) => ({
  linkId: 'age',
  type: 'choice',
  option: codes.map((code) => ({ valueCoding: { code } })),
});
const age = ageOf('16-to-64', '65-and-over');

// `triggers` has three outcomes: true or false if the rules ran, and undefined if the response was
// not scored at all. 'job' and 'care' have no item in the response. The sync id 'care' is not
// among those of the stored answer, and '65-and-over' is missing from the new options.
test.each([
  { name: 'only the rules are new', questions: [careHome, pregnant, age], triggers: true },
  { name: 'a question is gone', questions: [careHome], triggers: true },
  {
    name: 'the answer was removed in another questionnaire',
    questions: [careHome, pregnant, age],
    removed: ['care-home'],
    triggers: false,
  },
  {
    name: 'a question is new',
    questions: [careHome, pregnant, { linkId: 'job' }],
    triggers: undefined,
  },
  {
    name: 'a question has another id',
    questions: [{ linkId: 'care' }, pregnant],
    triggers: undefined,
  },
  {
    name: 'a question has another sync id',
    questions: [{ ...careHome, syncId: 'care' }, pregnant],
    triggers: undefined,
  },
  {
    name: 'a given answer is no longer offered',
    questions: [careHome, pregnant, ageOf('16-to-59', '60-and-over')],
    triggers: undefined,
  },
])('scoring the vaccine screening again triggers its rule ($triggers) if $name', async (row) => {
  const { questions, removed = [], triggers } = row;
  const answered = questionnaireOf([careHome, pregnant, age]);
  // 'pregnant' has an item without an answer. That marks it as a question that was asked, so it
  // does not count as new.
  const response: RawQuestionnaireResponse = {
    resourceType: 'QuestionnaireResponse',
    id: 'response',
    questionnaire: { reference: 'Questionnaire/screening' },
    item: [
      { linkId: 'care-home', answer: [{ valueBoolean: true }] },
      { linkId: 'pregnant' },
      { linkId: 'age', answer: [{ valueCoding: { code: '65-and-over' } }] },
    ],
  };
  const store = configureStore({
    history: createMemoryHistory(),
    slices: { omv: covidAppReducer },
    sagas: [],
  });
  // The facts are made with the answered version, so they carry the sync ids of that time and not
  // those of the row.
  const facts = importResponse(response, importQnr(answered)).map((fact) => fact.toFact());
  store.dispatch(setFacts(facts));
  // Comes after the facts are set. A row with `removed` keeps the 'care-home' fact in the store
  // but lists it as removed, and the rule then must not trigger.
  store.dispatch(answersSubmitted({ given: [], removed }));

  // The cache has one questionnaire with this id, and a newer plan has replaced it.
  const current = questionnaireOf(questions);
  client.writeResource(current);
  client.writeResource(response);
  // The task refers to the family and not to a questionnaire. Its `current` reference leads to the
  // version in `related`.
  const family = {
    resourceType: 'QuestionnaireFamily',
    id: 'family',
    current: { reference: 'Questionnaire/screening' },
  };
  // The single rule looks up the latest 'care-home' answer by sync id, and the response says true.
  const module = {
    resourceType: 'DecisionSupportModule',
    id: 'tier',
    code: [{ system: CODING_SYSTEM_AUDIENCE, code: 'tier' }],
    rules: [{ code: "'care-home'|syncId|latest|value", weight: 1 }],
  };
  const reference = (code: typeof inputCodes.questionnaireFamily, to: string) =>
    Task.buildIOForCode(code, { valueReference: { reference: to } });
  const task = new Task({
    resourceType: 'Task',
    id: 'task',
    input: [
      reference(inputCodes.questionnaireFamily, 'QuestionnaireFamily/family'),
      reference(inputCodes.decisionSupportModule, 'DecisionSupportModule/tier'),
    ],
  });

  const screening = { responseReference: 'QuestionnaireResponse/response', date: '2021-03-01' };
  const related = [family, current, module];
  const results = await rerunVaccineScreening(client, store, task, related, screening);
  // One module gives one result, so a scored row yields an array of one boolean. The optional
  // chaining keeps undefined apart from `[false]`.
  expect(results?.map(({ triggeredAt }) => Boolean(triggeredAt))).toEqual(
    triggers === undefined ? undefined : [triggers],
  );
});
