/*
 * Tests the documents and the answer marks that a questionnaire response keeps in extensions. One
 * test looks up summary documents by type and time zone; the other sets and clears the times and
 * the confirmation flag of a single answer.
 */
import { DateTime } from 'luxon';
import { expect, test } from 'vitest';
import {
  ANSWER_CONFIRMATION_REQUIRED_EXT_URL,
  ANSWER_EXPIRED_EXT_URL,
  ANSWER_UPDATED_AT_EXT_URL,
  DOCUMENT_REFERENCE_EXT_URL,
  QUESTIONNAIRE_RESPONSE_DEFAULT_TIME_ZONE,
  QuestionnaireResponse,
  type RawResponseItem,
  SUMMARY_TYPE_EXT_URL,
} from '../index';

test('getDocumentReference returns the first summary of the given type and time zone', () => {
  // This document has no time zone, so it can be found only under the default zone.
  const response = new QuestionnaireResponse({
    extension: [
      {
        url: DOCUMENT_REFERENCE_EXT_URL,
        extension: [{ url: SUMMARY_TYPE_EXT_URL, valueString: 'full' }],
        valueReference: { reference: 'DocumentReference/zoneless' },
      },
    ],
  });
  // Both documents get the same type and zone, and the lookup has to return the one added first.
  for (const id of ['1', '2']) {
    response.addDocumentReference({ reference: `DocumentReference/${id}` }, 'full', 'Asia/Tokyo');
  }
  const find = (summaryType: string, timeZone: string) =>
    response.getDocumentReference(summaryType, timeZone)?.reference;

  expect(find('full', 'Asia/Tokyo')).toBe('DocumentReference/1');
  expect(find('full', QUESTIONNAIRE_RESPONSE_DEFAULT_TIME_ZONE)).toBe('DocumentReference/zoneless');
  expect(find('full', 'Asia/Seoul')).toBeUndefined();
  expect(find('short', 'Asia/Tokyo')).toBeUndefined();
});

test('an answer stores when it was updated, when it expired and whether to confirm it', () => {
  const item: RawResponseItem = {};
  // `setZone` keeps the offset of +02:00 in the DateTime, so noon must be stored as 10:00 UTC.
  const noon = DateTime.fromISO('2024-03-01T12:00:00.000+02:00', { setZone: true });
  QuestionnaireResponse.setUpdatedAt(item, noon);
  QuestionnaireResponse.setExpired(item, noon.toJSDate());
  QuestionnaireResponse.setConfirmationRequired(item, false);
  expect(item.extension).toEqual([
    { url: ANSWER_UPDATED_AT_EXT_URL, valueInstant: '2024-03-01T10:00:00.000Z' },
    { url: ANSWER_EXPIRED_EXT_URL, valueInstant: '2024-03-01T10:00:00.000Z' },
    { url: ANSWER_CONFIRMATION_REQUIRED_EXT_URL, valueBoolean: false },
  ]);

  // A missing date and an invalid one both remove the stored time, which leaves only the
  // confirmation flag.
  QuestionnaireResponse.setUpdatedAt(item);
  QuestionnaireResponse.setExpired(item, new Date('no date'));
  expect(item.extension).toHaveLength(1);
  expect(QuestionnaireResponse.setUpdatedAt({})).toEqual({});
});
