/*
 * Checks the initial answers, the sample answers and the simulated age of sample answers against
 * one shared questionnaire.
 */
import { DateTime } from 'luxon';
import { expect, test } from 'vitest';
import {
  CONFIRM_EXPIRE_IF_EXT_URL,
  CONFIRMATION_REQUIRED_EXT_URL,
  QUESTION_EXPIRATION_EXT_URL,
} from '@/fhir';
import { buildFakeAnswerMetadata, buildInitialAnswers, buildSampleAnswers, Questionnaire } from '.';

const confirm = { url: CONFIRMATION_REQUIRED_EXT_URL, valueQuantity: { value: 2, unit: 'days' } };
const expire = { url: QUESTION_EXPIRATION_EXT_URL, valueQuantity: { value: 1, unit: 'months' } };
const onlyNo = { url: CONFIRM_EXPIRE_IF_EXT_URL, valueBoolean: false };

/**
 * `note` is a display item that holds no answer, so it appears in no result. `name` has no period
 * for confirmation or expiry and thus gets no metadata.
 */
const questionnaire = new Questionnaire({
  resourceType: 'Questionnaire',
  item: [
    { linkId: 'note', type: 'display' },
    { linkId: 'name', type: 'string', initial: { valueString: 'Anna' } },
    { linkId: 'pain', type: 'integer', extension: [confirm, expire] },
    { linkId: 'fever', type: 'boolean', extension: [confirm, onlyNo] },
  ],
});

test('buildInitialAnswers uses the initial answers, buildSampleAnswers skips expired ones', () => {
  expect([...buildInitialAnswers(questionnaire)]).toEqual([
    ['name', 'Anna'],
    ['pain', undefined],
    ['fever', undefined],
  ]);
  const metadata = new Map([['pain', { expiredAt: '2021-03-05' }]]);
  expect([...buildSampleAnswers(questionnaire, { metadata })]).toEqual([
    ['name', 'hello'],
    ['fever', true],
  ]);
});

const date = expect.any(Date);

// For `pain`, one day is within the two days before confirmation, three days are past them, and 60
// days exceed the month until expiry, which replaces the confirmation. `fever` needs no
// confirmation even then, because its setting concerns only the answer false and the sample is
// true.
test.each([
  [1, { updatedAt: date, confirmationRequired: false }],
  [3, { updatedAt: date, confirmationRequired: true }],
  [60, { expiredAt: date }],
])('a sample answer given %i days ago has the metadata %j', (days, pain) => {
  const given = DateTime.now().minus({ days }).toJSDate();
  expect([...buildFakeAnswerMetadata(questionnaire, given)]).toEqual([
    ['pain', pain],
    ['fever', { updatedAt: date, confirmationRequired: false }],
  ]);
});
