/*
 * Checks that a reopened response sends back only the answers that today's input can show.
 * `reopen` runs the full path: it reads a stored answer into a state, builds a new response from
 * it, and asks which answers count as removed. The table covers one input type per row, and the
 * tests after it cover unknown inputs, hidden questions, several answers and composite members.
 */
import { expect, test } from 'vitest';
import {
  ANSWER_UPDATED_AT_EXT_URL,
  HIDDEN_QUESTION_EXT_URL,
  MAX_VALUE_EXT_URL,
  type RawAnswer,
  type RawQuestionnaireItem,
  STEP_VALUE_EXT_URL,
  UNIT_EXT_URL,
} from '@/fhir';
import { controlQuestion, options } from '@/testing/questionItems';
import { buildQuestionnaireResponse } from './buildQuestionnaireResponse';
import { buildState } from './buildState';
import { findRemovedAnswers } from './findRemovedAnswers';
import { Questionnaire } from './questionnaire';

/** Opens a response that holds the answer, and returns the response that is then sent. */
function reopen(question: RawQuestionnaireItem, answer: RawAnswer[]) {
  const questionnaire = new Questionnaire({
    resourceType: 'Questionnaire',
    item: [{ linkId: 'page', type: 'group', item: [question] }],
  });
  const extension = [{ url: ANSWER_UPDATED_AT_EXT_URL, valueDateTime: '2021-03-01T10:00:00Z' }];
  // The stored item lies at the top level although the question is inside `page`, which works
  // because answers are found by link id.
  const state = buildState(questionnaire.questions, {
    resourceType: 'QuestionnaireResponse',
    item: [{ linkId: question.linkId, answer, extension }],
  });
  // The new response follows the structure of the questionnaire, so the answer is read from the
  // first item inside the page. A missing answer becomes null.
  const response = buildQuestionnaireResponse(questionnaire, state);
  return {
    sent: response.item?.[0]?.item?.[0]?.answer ?? null,
    removed: findRemovedAnswers(questionnaire, response),
  };
}

/**
 * The code doubles as the display text, just as in `offering`, so `chosen('new')` corresponds to
 * the option `new`.
 */
const chosen = (code: string): RawAnswer => ({ valueCoding: { code, display: code } });
const measured = (value: number, unit?: string): RawAnswer => ({ valueQuantity: { value, unit } });
const offering = (...codes: string[]) => ({
  option: options(Object.fromEntries(codes.map((code) => [code, code]))),
});
const inMg = { extension: [{ url: UNIT_EXT_URL, valueCoding: { code: 'mg', display: 'mg' } }] };
/**
 * With this maximum a slider can show 5 but not 6.
 */
const upTo5 = { extension: [{ url: MAX_VALUE_EXT_URL, valueInteger: 5 }] };
/**
 * With steps of ten a slider can show 20, but 25 falls between two steps.
 */
const inTens = { extension: [{ url: STEP_VALUE_EXT_URL, valueInteger: 10 }] };

// By input type: an answer that today's question can show, and one that it can't.
const cases: [type: string, shown: RawAnswer, other: RawAnswer, settings?: RawQuestionnaireItem][] =
  [
    ['radio', chosen('new'), chosen('old'), offering('new')],
    [
      'radio',
      { valueCoding: { display: 'No' } },
      chosen('Yes'),
      { option: [{ valueCoding: { display: 'No' } }] },
    ],
    ['slider', chosen('new'), chosen('old'), offering('new')],
    ['checkbox', chosen('new'), chosen('old'), offering('new')],
    ['duration', measured(3, 'days'), measured(3, 'months'), offering('days', 'weeks')],
    ['dose', measured(3, 'mg'), measured(3, 'pills')],
    ['customDuration', measured(3, 'shifts'), measured(3, 'nights'), offering('shifts')],
    [
      'customDuration',
      measured(3, 'shifts'),
      measured(3, 'nights'),
      { option: [{ valueCoding: { display: 'shifts' } }] },
    ],
    ['unit', measured(3, 'mg'), measured(3, 'g'), inMg],
    ['unit', measured(3), measured(3, 'mg')],
    ['weight', measured(70, 'kg'), measured(70, 'lbs')],
    ['height', measured(170, 'cm'), measured(5, 'ft')],
    ['temperature', measured(38, 'C'), measured(38, 'K')],
    ['decimal', { valueDecimal: 70 }, measured(70, 'kg')],
    ['numericSlider', { valueInteger: 5 }, { valueInteger: 6 }, upTo5],
    ['numericSlider', { valueInteger: 20 }, { valueInteger: 25 }, inTens],
    ['painScale', { valueInteger: 10 }, { valueInteger: 11 }],
    ['rating', { valueInteger: 5 }, { valueInteger: 0 }],
    ['datePicker', { valueString: '2021-03-14' }, { valueString: 'in spring' }],
    ['string', { valueString: 'Ada' }, { valueBoolean: true }],
  ];

test.each(cases)('a %s input sends %j, but not %j, which it cannot show', (...row) => {
  // `settings` is undefined in rows such as `dose`, whose input needs no options or limits for the
  // case.
  const [type, shown, other, settings] = row;
  const question = controlQuestion('q', type, 'Question', settings);
  // The answer must come back unchanged, which also shows that the path through the state loses
  // neither the unit nor the code.
  expect(reopen(question, [shown]).sent).toEqual([shown]);
  // The person has not seen the other answer, so they have not removed it either.
  expect(reopen(question, [other])).toEqual({ sent: null, removed: [] });
});

test('an input of an unknown type shows nothing, so it sends nothing', () => {
  // Even a plain text answer, which a `string` input would send, is held back here.
  const question = controlQuestion('q', 'hologram', 'Question');
  expect(reopen(question, [{ valueString: 'Ada' }]).sent).toBeNull();
});

test('a hidden question sends an answer that its input could not show', () => {
  const extension = [{ url: HIDDEN_QUESTION_EXT_URL, valueBoolean: true }];
  // This is the same question and answer as in the first `radio` row, where `old` is dropped. Only
  // the hidden extension differs, so it alone decides that the answer is kept.
  const settings = { ...offering('new'), extension };
  const question = controlQuestion('q', 'radio', 'Question', settings);
  expect(reopen(question, [chosen('old')]).sent).toEqual([chosen('old')]);
});

test('of several answers and members, only those that cannot be shown are left out', () => {
  const sector = controlQuestion('sector', 'checkbox', 'Sector', offering('new'));
  // The answers are filtered one by one, so an outdated choice does not take the valid one with
  // it.
  expect(reopen(sector, [chosen('old'), chosen('new')]).sent).toEqual([chosen('new')]);

  const job = {
    linkId: 'job',
    type: 'question',
    item: [sector, controlQuestion('city', 'string', 'City')],
  };
  // The members of a composite answer are stored with the suffix `.0`, and `sector` can hold
  // several answers of its own.
  const stored = (...sectors: RawAnswer[]) => ({
    item: [
      { linkId: 'sector.0', answer: sectors },
      { linkId: 'city.0', answer: [{ valueString: 'Port Ellis' }] },
    ],
  });
  const [sent] = reopen(job, [stored(chosen('old'), chosen('new'))]).sent ?? [];
  // The length of an array counts in this comparison, so a leftover `old` would fail, while
  // additional fields on the items are accepted. The city must survive although a choice beside it
  // was left out.
  expect(sent).toMatchObject(stored(chosen('new')));
});
