/*
 * Checks when questions are shown, which questions an answer influences, and which sample answers
 * meet the conditions. Each test builds a small questionnaire from raw FHIR items. Conditions are
 * in FHIR form, while answers have the form's own shape, keyed by link id, so the tests also cover
 * the conversion that `isEnabled` makes before it compares the two.
 */
import { expect, test } from 'vitest';
import { ENABLE_WHEN_QUERY_EXT_URL, type RawEnableWhen, type RawQuestionnaireItem } from '@/fhir';
import { buildEnableWhenAnswers, isEnabled, Questionnaire } from '.';

const fever = { linkId: 'fever', type: 'boolean' };
const since = { linkId: 'since', type: 'choice' };
const name = { linkId: 'name', type: 'string' };
const names = { linkId: 'names', type: 'string', repeats: true };

const questionnaireOf = (...item: RawQuestionnaireItem[]) =>
  new Questionnaire({ resourceType: 'Questionnaire', item });

function isShown(
  linkId: string,
  { questions }: Questionnaire,
  answers: Record<string, unknown> = {},
  dslResults?: ReadonlyMap<string, unknown>,
) {
  const question = questions.get(linkId);
  // A mistyped link id must fail here, because a plain false would look like a hidden question.
  if (!question) throw new Error(`No question ${linkId}`);
  return isEnabled(question, { questions, answers: new Map(Object.entries(answers)), dslResults });
}

const hasFever = { question: 'fever', answerBoolean: true };
const isNamed = { question: 'name', hasAnswer: true };
const sinceMonday = { question: 'since', answerCoding: { code: 'monday' } };

// `hasAnswer` asks whether there is an answer, not whether it is true, so `fever: false` meets
// `hasAnswer: true`. The entry `e0` has an id but no value and counts as no answer. Codings match
// by code alone, so the label 'lundi' does not matter.
test.each<[conditions: RawEnableWhen[], answers: Record<string, unknown>, expected: boolean]>([
  [[], {}, true],
  [[hasFever], { fever: true }, true],
  [[hasFever], { fever: false }, false],
  [[hasFever], {}, false],
  [[{ question: 'fever', answerBoolean: false }], { fever: false }, true],
  [[{ question: 'fever', hasAnswer: true }], { fever: false }, true],
  [[{ question: 'fever', hasAnswer: false }], {}, true],
  [[{ question: 'fever', hasAnswer: false }], { fever: false }, false],
  [[{ question: 'names', hasAnswer: true }], { names: { e0: { id: 'e0' } } }, false],
  [[sinceMonday], { since: { value: 'monday', label: 'lundi' } }, true],
  [[sinceMonday], { since: { value: 'sunday', label: 'Sunday' } }, false],
  [[{ question: 'name', answerString: 'Anna' }], { name: 'Anna' }, true],
  // A question is shown if at least one of its conditions is met.
  [[hasFever, isNamed], { name: 'Anna' }, true],
  // A question may depend on itself, but not on one that the questionnaire lacks.
  [[{ question: 'asked', hasAnswer: true }], { asked: 'x' }, true],
  [[{ question: 'gone', hasAnswer: false }], {}, false],
  // Stored questionnaires may have incomplete or unsupported conditions. These are never met.
  [[{ question: 'fever' }], { fever: true }, false],
  [[{ question: 'since', answerCoding: 'monday' as never }], { since: { value: 'monday' } }, false],
  [[{ question: 'name', answerInteger: 5 }], { name: '5' }, false],
])('isEnabled for conditions %j and answers %j returns %s', (enableWhen, answers, expected) => {
  // One row makes `asked` refer to itself. `isEnabled` treats that case apart: a question counts
  // as disabled while it is being evaluated, so the usual check of the other question would hide
  // it even with the answer 'x'.
  const asked = { linkId: 'asked', type: 'string', enableWhen };
  const questionnaire = questionnaireOf(fever, since, name, names, asked);
  expect(isShown('asked', questionnaire, answers)).toBe(expected);
});

test('a question that depends on a hidden question is hidden, even if the hidden one has an answer', () => {
  const questionnaire = questionnaireOf(
    fever,
    { ...since, enableWhen: [hasFever] },
    { linkId: 'asked', enableWhen: [sinceMonday] },
  );
  const answers = { fever: true, since: { value: 'monday' } };
  expect(isShown('asked', questionnaire, answers)).toBe(true);
  // `since` still holds 'monday', which alone would match. `asked` is hidden because `since` is
  // evaluated first, and its own condition fails.
  expect(isShown('asked', questionnaire, { ...answers, fever: false })).toBe(false);
});

test('a hidden group hides its own questions and every question that depends on one of them', () => {
  const trip = { ...name, linkId: 'trip' };
  const inner = { linkId: 'inner', type: 'group', item: [trip] };
  const questionnaire = questionnaireOf(
    fever,
    { linkId: 'group', type: 'group', enableWhen: [hasFever], item: [inner] },
    { linkId: 'asked', enableWhen: [{ question: 'trip', hasAnswer: true }] },
  );
  const shown = (answers: Record<string, unknown>) =>
    ['trip', 'asked'].map((linkId) => isShown(linkId, questionnaire, answers));
  expect(shown({ fever: true, trip: 'Abroad' })).toEqual([true, true]);
  expect(shown({ fever: false, trip: 'Abroad' })).toEqual([false, false]);
  // The four are `group` by its own condition, `inner` and `trip` through their parents, and
  // `asked` through `trip`.
  expect(questionnaire.dependents.get('fever')).toHaveLength(4);
});

/**
 * Builds a condition on the result of the query 'isAdult'. It names no question, so only that
 * result is compared with the expected answer.
 */
const rule = (answer: Partial<RawEnableWhen>) => ({
  extension: [{ url: ENABLE_WHEN_QUERY_EXT_URL, valueString: 'isAdult' }],
  ...answer,
});

// Results are compared strictly, so the text 'true' does not equal true. Without an expected
// answer, even an undefined result is no match. In the last row the result false fails the first
// condition, and `isNamed` decides.
test.each<[conditions: RawEnableWhen[], result: unknown, expected: boolean]>([
  [[rule({ answerBoolean: true })], true, true],
  [[rule({ answerBoolean: true })], 'true', false],
  [[rule({ answerBoolean: true })], [], false],
  [[rule({})], undefined, false],
  [[rule({ answerBoolean: true }), isNamed], false, true],
])('isEnabled for conditions %j and query result %j returns %s', (enableWhen, result, expected) => {
  const questionnaire = questionnaireOf(name, { linkId: 'asked', enableWhen });
  const results = new Map([['isAdult', result]]);
  expect(isShown('asked', questionnaire, { name: 'Anna' }, results)).toBe(expected);
  // While no query has a result, the conditions after a condition with a query are not checked.
  expect(isShown('asked', questionnaire, { name: 'Anna' })).toBe(false);
});

test('isEnabled returns a result for circular conditions and for very many branches', () => {
  const circle = questionnaireOf(
    { linkId: 'a', type: 'boolean', enableWhen: [{ question: 'b', answerBoolean: true }] },
    { linkId: 'b', type: 'boolean', enableWhen: [{ question: 'a', answerBoolean: true }] },
  );
  // `a` needs `b`, which needs `a` again. At that point `a` counts as disabled, so both end up
  // disabled despite their answers.
  expect(isShown('a', circle, { a: true, b: true })).toBe(false);

  // Every step but the first has two conditions on the step before. Without remembered results,
  // step 59 would lead to 2^59 evaluations of step 0; with them, each step is decided once.
  const steps = Array.from({ length: 60 }, (_, step) => ({
    linkId: `${step}`,
    type: 'boolean',
    enableWhen: step
      ? [false, true].map((answerBoolean) => ({ question: `${step - 1}`, answerBoolean }))
      : undefined,
  }));
  expect(isShown('59', questionnaireOf(...steps))).toBe(false);
});

test('dependents lists the questions that an answer may show or hide', () => {
  const { dependents } = questionnaireOf(
    fever,
    { ...since, enableWhen: [hasFever] },
    { linkId: 'asked', enableWhen: [sinceMonday, { question: 'asked', hasAnswer: true }] },
    name,
  );
  const linkIds = (linkId: string) => dependents.get(linkId)?.map((question) => question.linkId);
  expect(linkIds('fever')).toEqual(['since', 'asked']);
  expect(linkIds('since')).toEqual(['asked']);
  expect(linkIds('name')).toBeUndefined();
});

test('buildEnableWhenAnswers meets every condition and leaves out optional answers', () => {
  const questionnaire = questionnaireOf(
    { ...fever, required: true },
    { ...since, enableWhen: [hasFever], option: [{ valueCoding: { code: 'monday' } }] },
    { linkId: 'asked', type: 'string', enableWhen: [sinceMonday] },
  );
  const sets = buildEnableWhenAnswers(questionnaire).map((answers) => Object.fromEntries(answers));
  // Showing `asked` takes `fever: true` and 'monday', which start the first set. `fever: false`
  // contradicts it and opens a second, which also takes the open answers of the optional `since`
  // and `asked`. `fever` is required, so no set leaves it open.
  expect(sets).toEqual([
    { fever: true, since: { value: 'monday' }, asked: 'hello' },
    { fever: false, since: undefined, asked: undefined },
  ]);
});
