/*
 * Checks which questions count as emptied by the person. Answers and change times first pass
 * through `buildQuestionnaireResponse`, so the test covers the agreement between the writer and
 * the reader of a response.
 */
import { expect, test } from 'vitest';
import { HIDDEN_QUESTION_EXT_URL, type RawQuestionnaireItem } from '@/fhir';
import { buildQuestionnaireResponse, findRemovedAnswers, Questionnaire } from '.';

const item: RawQuestionnaireItem[] = [
  { linkId: 'fever', type: 'boolean' },
  { linkId: 'since', type: 'date', enableWhen: [{ question: 'fever', answerBoolean: true }] },
  { linkId: 'names', type: 'string', repeats: true },
  { linkId: 'trip', type: 'question', item: [{ linkId: 'place', type: 'string' }] },
  {
    linkId: 'secret',
    type: 'string',
    extension: [{ url: HIDDEN_QUESTION_EXT_URL, valueBoolean: true }],
  },
  { linkId: 'never answered', type: 'string' },
];

// `since` has a change time but no answer in both rows, and is listed only while `fever: true`
// shows it. An entry marked `_destroy` and a composite with only null inside count as no answer.
// `secret` is hidden and 'never answered' has no time, so neither is listed.
test.each([
  {
    answers: { fever: true, names: { e0: { id: 'e0', _destroy: true } }, trip: { place: null } },
    removed: ['since', 'names', 'trip'],
  },
  {
    answers: { fever: false, names: { e0: { id: 'e0', value: 'A' } }, trip: { place: 'Valmarin' } },
    removed: [],
  },
])('findRemovedAnswers returns $removed for the answers $answers', ({ answers, removed }) => {
  const questionnaire = new Questionnaire({ resourceType: 'Questionnaire', item });
  const response = buildQuestionnaireResponse(questionnaire, {
    questions: questionnaire.questions,
    answers: new Map<string, unknown>(Object.entries(answers)),
    metadata: new Map(
      ['fever', 'since', 'names', 'trip', 'secret'].map((linkId) => [
        linkId,
        { updatedAt: '2021-03-05T13:00:00Z' },
      ]),
    ),
  });
  expect(findRemovedAnswers(questionnaire, response).map(({ linkId }) => linkId)).toEqual(removed);
});
