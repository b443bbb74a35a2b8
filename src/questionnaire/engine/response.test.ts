/*
 * Checks the conversion between the state of a form and a stored response in both directions.
 * `buildQuestionnaireResponse` turns a state into a response, and `buildState` reads a response
 * back into answers and metadata by link id. The `items` fixture supplies the questions, except in
 * the test of the extensions, which needs none. The last tests chain the steps: one sends a
 * response through Immutable.js maps and back, the other cuts a state down to one page and merges
 * it with a changed copy.
 */
import { isOrderedMap } from 'immutable';
import { describe, expect, test, vi } from 'vitest';
import {
  ANSWER_CONFIRMATION_REQUIRED_EXT_URL,
  ANSWER_UPDATED_AT_EXT_URL,
  DS_QUERIES_USED_EXT_URL,
  PROGRESS_INTEGER_EXT_URL,
  QUESTIONNAIRE_FAMILY_EXT_URL,
  type RawQuestionnaireItem,
  type RawResponseItem,
  TASK_REFERENCE_EXT_URL,
} from '@/fhir';
import { buildQuestionnaireResponse, buildState, mergeState, Questionnaire, sliceState } from '.';

/**
 * The fixture covers three special cases: `since` depends on the answer to `fever`, `country` has
 * an initial answer, and `trip` is a composite question whose members are answered together under
 * the link id of `trip`.
 */
const items: RawQuestionnaireItem[] = [
  {
    linkId: 'today',
    type: 'group',
    text: 'Today',
    item: [
      { linkId: 'fever', type: 'boolean' },
      {
        linkId: 'since',
        type: 'date',
        enableWhen: [{ question: 'fever', answerBoolean: true }],
      },
      { linkId: 'country', type: 'string', initial: { valueString: 'VM' } },
    ],
  },
  {
    linkId: 'trip',
    type: 'question',
    text: 'Your last trip',
    item: [
      { linkId: 'place', type: 'string', text: 'Where?' },
      { linkId: 'left', type: 'date' },
    ],
  },
];

/**
 * The fixed id is what responses refer to as `Questionnaire/checkup`. Without arguments the
 * questionnaire has an empty item list.
 */
const questionnaireOf = (...item: RawQuestionnaireItem[]) =>
  new Questionnaire({ resourceType: 'Questionnaire', id: 'checkup', item });

/**
 * Answers are keyed by link id without regard to groups, so `fever` stands beside `trip` and not
 * inside `today`. Only a composite answer is nested, as an object of its members.
 */
const stateOf = ({ questions }: Questionnaire, answers: Record<string, unknown>) => ({
  questions,
  answers: new Map(Object.entries(answers)),
});

test('a response has an item for every question, but answers only for those that are shown', () => {
  const questionnaire = questionnaireOf(...items);
  // The answer to `since` is present although `fever` is false, so building the response has to
  // leave it out. The trip lacks `left`, which gives a composite answer that is only partly filled
  // in.
  const state = stateOf(questionnaire, {
    fever: false,
    since: '2021/03/04',
    country: null,
    trip: { place: 'Valmarin' },
  });
  // 08:00 at five hours behind UTC is 13:00 UTC, the form in which the response is expected to
  // hold the instant.
  const updatedAt = new Date('2021-03-05T08:00:00-05:00');
  // The text `once` is no date, and the expected item for `country` carries no extension.
  const metadata = new Map([
    ['fever', { updatedAt }],
    ['country', { updatedAt: 'once' }],
  ]);

  // The strict comparison tells a missing key from an undefined one, so `since` must have no
  // `answer` key at all, while `country` keeps an explicit null. The members of `trip` appear
  // twice: with the suffix `.0` and their answers inside `answer`, and with plain link ids and no
  // answers in `item`.
  expect(buildQuestionnaireResponse(questionnaire, { ...state, metadata })).toStrictEqual({
    resourceType: 'QuestionnaireResponse',
    status: 'in-progress',
    questionnaire: { reference: 'Questionnaire/checkup' },
    item: [
      {
        linkId: 'today',
        text: 'Today',
        item: [
          {
            linkId: 'fever',
            extension: [
              { url: ANSWER_UPDATED_AT_EXT_URL, valueInstant: '2021-03-05T13:00:00.000Z' },
            ],
            answer: [{ valueBoolean: false }],
          },
          { linkId: 'since' },
          { linkId: 'country', answer: null },
        ],
      },
      {
        linkId: 'trip',
        text: 'Your last trip',
        answer: [
          {
            item: [
              { linkId: 'place.0', text: 'Where?', answer: [{ valueString: 'Valmarin' }] },
              { linkId: 'left.0' },
            ],
          },
        ],
        item: [{ linkId: 'place', text: 'Where?' }, { linkId: 'left' }],
      },
    ],
  });
});

test('progress, task, family and query results are stored in extensions of the response', () => {
  const questionnaire = questionnaireOf();
  const family = 'QuestionnaireFamily/1';
  questionnaire.questionnaireFamily = { reference: family };
  const options = {
    progress: 50,
    task: { reference: 'Task/1' },
    subject: { reference: 'Patient/1' },
  };
  const dslResults = new Map([['isAdult', true]]);
  // Arrays must agree in length and order even with `toMatchObject`, so the response must have
  // exactly these four extensions in this sequence. The map of query results is expected as a
  // plain object.
  expect(
    buildQuestionnaireResponse(
      questionnaire,
      { ...stateOf(questionnaire, {}), dslResults },
      options,
    ),
  ).toMatchObject({
    subject: { reference: 'Patient/1' },
    extension: [
      { url: PROGRESS_INTEGER_EXT_URL, valueInteger: 50 },
      { url: TASK_REFERENCE_EXT_URL, valueReference: { reference: 'Task/1' } },
      { url: QUESTIONNAIRE_FAMILY_EXT_URL, valueReference: { reference: family } },
      { url: DS_QUERIES_USED_EXT_URL, valueObject: { isAdult: true } },
    ],
  });
});

describe('reading a stored response', () => {
  // The tests in this block share one map of questions, and `read` varies only the stored items
  // and the options.
  const { questions } = questionnaireOf(...items);
  const read = (item: RawResponseItem[], options = {}) => buildState(questions, { item }, options);

  test('buildState gives every unanswered question its initial answer', () => {
    // `gone` has no question in the questionnaire, so its answer must disappear. The null stored
    // for `country` counts as unanswered, which lets the initial answer `VM` take its place.
    const { answers, metadata } = read([
      {
        linkId: 'today',
        item: [
          {
            linkId: 'fever',
            answer: [{ valueBoolean: true }],
            extension: [
              { url: ANSWER_UPDATED_AT_EXT_URL, valueInstant: '2021-03-05T13:00:00.000Z' },
              { url: ANSWER_CONFIRMATION_REQUIRED_EXT_URL, valueBoolean: true },
            ],
          },
          { linkId: 'country', answer: null },
          { linkId: 'gone', answer: [{ valueString: 'x' }] },
        ],
      },
    ]);
    // `toEqual` treats an undefined value like a missing key, so this does not show whether
    // `since` has an entry. The slicing test below lists the keys and shows that it has none.
    expect(Object.fromEntries(answers)).toEqual({
      fever: true,
      since: undefined,
      country: 'VM',
      trip: { place: undefined, left: undefined },
    });
    // The time stays the stored string, whereas the metadata in the first test holds a Date.
    expect(metadata?.get('fever')).toEqual({
      updatedAt: '2021-03-05T13:00:00.000Z',
      confirmationRequired: true,
    });
  });

  // Members may be stored with the suffix `.0` inside an answer or with plain link ids directly
  // under the item. Both forms must lead to the same composite answer.
  test.each<[string, RawResponseItem]>([
    [
      'in `answer`',
      {
        linkId: 'trip',
        answer: [{ item: [{ linkId: 'place.0', answer: [{ valueString: 'x' }] }] }],
      },
    ],
    ['in `item`', { linkId: 'trip', item: [{ linkId: 'place', answer: [{ valueString: 'x' }] }] }],
  ])('buildState reads the members of a composite answer that are stored %s', (_, item) => {
    expect(read([item]).answers.get('trip')).toEqual({ place: 'x', left: undefined });
  });

  test('buildState leaves out an answer that cannot be read, and keeps the others', () => {
    // The spy keeps the expected warning out of the test output and records it for the last
    // assertion.
    const warn = vi.spyOn(console, 'warn').mockReturnValue();
    const extension = [{ url: ANSWER_CONFIRMATION_REQUIRED_EXT_URL, valueBoolean: true }];
    // A number is no valid date. The cast to `never` only gets it past the type checker.
    const { answers, metadata } = read([
      { linkId: 'since', answer: [{ valueDate: 5 as never }], extension },
      { linkId: 'fever', answer: [{ valueBoolean: true }] },
    ]);
    expect(answers.get('since')).toBeUndefined();
    // The metadata must go together with the unreadable answer, or a question without an answer
    // would still ask for confirmation.
    expect(metadata?.get('since')).toBeUndefined();
    expect(answers.get('fever')).toBe(true);
    expect(warn).toHaveBeenCalledWith('Failed to set date answer', expect.anything());
  });

  test('a state of Immutable.js maps can be converted back to the same response', () => {
    const questionnaire = questionnaireOf(...items);
    const trip = { place: 'Valmarin' };
    const answers = { fever: true, since: '2021/03/04', country: 'FR', trip };
    const response = buildQuestionnaireResponse(questionnaire, stateOf(questionnaire, answers));
    const state = buildState(questions, response, { persistent: true });
    expect(isOrderedMap(state.answers)).toBe(true);
    // The composite answer must be converted too, not only the map that holds it.
    expect(isOrderedMap(state.answers.get('trip'))).toBe(true);
    expect(buildQuestionnaireResponse(questionnaire, state).item).toEqual(response.item);
  });

  test('sliceState reduces a state to one item, and mergeState merges two states', () => {
    const whole = read([{ linkId: 'fever', answer: [{ valueBoolean: true }] }]);
    const page = questions.get('today');
    if (!page) throw new Error('No page');
    const part = sliceState(whole, page);
    // `trip` lies outside the page and is cut off. `since` is missing because it has no answer and
    // therefore no entry in the whole state.
    expect([...part.answers].map(([linkId]) => linkId)).toEqual(['fever', 'country']);

    const changed = {
      ...part,
      answers: new Map([
        ['country', 'FR'],
        ['more', 'x'],
      ]),
    };
    // A key that is set again keeps its first position, so `country` stays second with its new
    // value and `more` is added at the end.
    expect([...mergeState(part, changed).answers]).toEqual([
      ['fever', true],
      ['country', 'FR'],
      ['more', 'x'],
    ]);
  });
});
