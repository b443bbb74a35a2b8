/*
 * Tests the selectors and actions of this folder against a real store instead of calling the
 * reducers directly. `openForm` loads a small questionnaire with no answers, then each test
 * dispatches answers or actions and reads the selectors again. Because `perForm` caches selectors
 * by form path and the tests use the same path, the cached selectors are shared between tests
 * although each has its own store.
 */
import { Map as ImmutableMap } from 'immutable';
import { expect, test } from 'vitest';
import { formActions, joinPath } from '@/core/forms';
import { HIDDEN_QUESTION_EXT_URL, type RawQuestionnaireItem } from '@/fhir';
import { isEnabled, Questionnaire } from '@/questionnaire/engine';
import { createScreensStore } from '@/testing/renderQuestionnaire';
import { selectEnabledQuestions } from './enabledQuestions';
import { selectAllPagesValid, selectPageValidity, selectPageVisibility } from './pageSelectors';
import { setQuestionnaireResponseData, touchAnswer } from './qnrActions';
import { selectAnswerMetadata, selectQuestionShapedState } from './qnrSelectors';
import { QNR_FORM_MODEL as form } from './questionnaireResponseForms';

function openForm(item: RawQuestionnaireItem[]) {
  const store = createScreensStore();
  const questionnaire = new Questionnaire({ resourceType: 'Questionnaire', item });
  store.dispatch(setQuestionnaireResponseData(form, { questionnaire }));
  store.dispatch(formActions.load(form, ImmutableMap()));
  return {
    store,
    questionnaire,
    // Fetches the state anew on each call, so a read after `answer` sees the change.
    read: <Result>(select: (root: ReturnType<typeof store.getState>) => Result) =>
      select(store.getState()),
    answer: (linkId: string, answer: unknown) =>
      store.dispatch(formActions.change(joinPath(form, linkId), answer)),
  };
}

/**
 * Builds a required yes/no question. With `after`, it is enabled only while that question has the
 * answer `answerBoolean`.
 */
const yesNo = (linkId: string, after?: string, answerBoolean = true): RawQuestionnaireItem => ({
  linkId,
  type: 'boolean',
  required: true,
  ...(after && { enableWhen: [{ question: after, answerBoolean }] }),
});
const page = (linkId: string, ...item: RawQuestionnaireItem[]) => ({ linkId, type: 'group', item });

test('after each changed answer, selectEnabledQuestions returns the questions whose conditions are met', () => {
  const linkIds = ['a', 'b.1', 'c', 'd', 'e'];
  // The conditions form a chain: `b.1` needs `a` to be true, `c` needs `b.1` to be false and `d`
  // needs `c` to be true. `e` depends on `a` from another page. The dot in `b.1` checks that link
  // ids are not split as paths.
  const { questionnaire, read, answer } = openForm([
    page('p', yesNo('a'), yesNo('b.1', 'a'), yesNo('c', 'b.1', false), yesNo('d', 'c')),
    page('q', yesNo('e', 'a', false)),
  ]);
  const asked = () => [...read(selectEnabledQuestions(form))].sort();

  for (let step = 0; step < 60; step += 1) {
    // The steps begin with `a` = true, `c` = undefined, `e` = false and `b.1` = true. As 5 and 3
    // have no common factor, 15 steps cover each pairing of question and value, and 60 steps
    // repeat the cycle four times from differing states.
    answer(linkIds[(step * 7) % linkIds.length] ?? '', [true, false, undefined][(step * 5) % 3]);
    const state = read(selectQuestionShapedState(form));
    // Checks each question from scratch, as a reference for the selector, which checks only the
    // dependents of changed answers. Both lists are sorted because a question that is enabled
    // again moves to the end of the Set.
    const expected = [...questionnaire.questions.values()].filter((item) => isEnabled(item, state));
    expect(asked()).toEqual(expected.map(({ linkId }) => linkId).sort());
  }
});

test('selectPageValidity lists unanswered questions, and selectPageVisibility skips empty pages', () => {
  const { read, answer } = openForm([
    page('first', yesNo('fever'), yesNo('days', 'fever')),
    page('second', yesNo('travel', 'fever')),
    page('third', {
      ...yesNo('secret'),
      extension: [{ url: HIDDEN_QUESTION_EXT_URL, valueBoolean: true }],
    }),
  ]);
  const pages = () =>
    Object.values(read(selectPageValidity(form))).map(({ hasAnswers, errorQuestions }) => [
      hasAnswers,
      ...errorQuestions.map(({ linkId }) => linkId),
    ]);

  // `days` and `travel` are unanswered too, but their conditions are not met yet. `secret` is
  // hidden, so it is not validated.
  expect(pages()).toEqual([[false, 'fever'], [false], [false]]);
  // Visibility goes by conditions alone, so the hidden but enabled `secret` makes the third page
  // count.
  expect(read(selectPageVisibility(form))).toEqual([true, false, true]);
  answer('fever', true);
  expect(pages()).toEqual([[true, 'days'], [false, 'travel'], [false]]);
  expect(read(selectPageVisibility(form))).toEqual([true, true, true]);

  const before = read(selectPageValidity(form));
  answer('secret', false);
  // The new answer makes the selector compute again, but no page's validity differs. `toBe`
  // verifies that the previous object is returned, which spares components a render.
  expect(read(selectPageValidity(form))).toBe(before);
});

test('opening another questionnaire discards the errors of the previous one', () => {
  const { store, read } = openForm([page('first'), page('second', yesNo('fever'))]);
  expect(read(selectAllPagesValid(form))).toBe(false);
  // The new questionnaire lacks the page with the unanswered `fever`. Validity is derived from the
  // current pages, so that error has to vanish without any clean-up.
  const questionnaire = new Questionnaire({ resourceType: 'Questionnaire', item: [page('first')] });
  store.dispatch(setQuestionnaireResponseData(form, { questionnaire }));
  expect(read(selectAllPagesValid(form))).toBe(true);
});

test('touchAnswer confirms an answer and keeps its expiry', () => {
  const { store, read } = openForm([page('p', yesNo('a'))]);
  const expiredAt = '2021-03-01T15:00:00Z';
  const metadata = ImmutableMap({ a: { expiredAt, confirmationRequired: true } }).toOrderedMap();
  // No questionnaire is passed, which removes the one from `openForm`. `touchAnswer` needs only
  // the metadata.
  store.dispatch(setQuestionnaireResponseData(form, { metadata }));
  store.dispatch(touchAnswer(form, 'a'));
  expect(read(selectAnswerMetadata(form))?.get('a')).toEqual({
    expiredAt,
    confirmationRequired: false,
    updatedAt: expect.any(Date),
  });
});
