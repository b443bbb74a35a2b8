/*
 * Turns a short list of check-ins into the records that the symptom tracker would have stored.
 * `trackerHistory` builds the questionnaire, fills in one response per check-in and indexes the
 * responses; `trackerStateFile` calls it and packs the result as stored app state. The questions
 * come from `symptomTracker`, so the link ids and codes used here must match that questionnaire.
 */
import type { RawQuestionnaireItem } from '@/fhir';
import { storedSlices } from '@/testing/storedSlices';
import { selfCheckConstants } from '../appConstants';
import type { Resource } from '../searchReply';
import { sayIn } from './selfCheck/say';
import { symptomTracker } from './selfCheck/symptomTracker';
import type { Locale } from './text';

const { SYMPTOM_TRACKER_ACTION_ID, TEST_RESULT_LINK_ID, TEST_DATE_QUESTION_LINK_ID } =
  selfCheckConstants;

type Severity = 'none' | 'mild' | 'moderate' | 'severe';

/**
 * A symptom left out counts as `none`, whereas a temperature left out leaves its question without
 * an answer.
 */
export type CheckIn = {
  daysAgo: number;
  cough?: Severity;
  breath?: Severity;
  tiredness?: Severity;
  temperature?: [value: number, unit: 'C' | 'F'];
  others?: string[];
  /** The result of a test taken on the day of the check-in. */
  testResult?: string;
};

/** An infection from its first sign to near recovery. One day was missed. */
export const sampleCheckIns: CheckIn[] = [
  { daysAgo: 14 },
  { daysAgo: 13, temperature: [36.7, 'C'], testResult: 'negative' },
  { daysAgo: 12, tiredness: 'mild', temperature: [36.9, 'C'], others: ['sore-throat'] },
  {
    daysAgo: 11,
    cough: 'mild',
    tiredness: 'mild',
    temperature: [37.6, 'C'],
    others: ['sore-throat'],
  },
  {
    daysAgo: 10,
    cough: 'mild',
    tiredness: 'moderate',
    temperature: [38.3, 'C'],
    testResult: 'positive',
  },
  {
    daysAgo: 9,
    cough: 'moderate',
    tiredness: 'severe',
    temperature: [39.1, 'C'],
    others: ['chills'],
  },
  { daysAgo: 8, cough: 'severe', breath: 'mild', tiredness: 'severe', temperature: [102, 'F'] },
  {
    daysAgo: 7,
    cough: 'severe',
    breath: 'moderate',
    tiredness: 'moderate',
    temperature: [38.6, 'C'],
  },
  { daysAgo: 6, cough: 'moderate', breath: 'mild', temperature: [38.4, 'C'], others: ['headache'] },
  { daysAgo: 5, cough: 'moderate', tiredness: 'moderate', temperature: [38.1, 'C'] },
  {
    daysAgo: 4,
    cough: 'moderate',
    tiredness: 'mild',
    temperature: [38.2, 'C'],
    others: ['headache'],
  },
  {
    daysAgo: 2,
    cough: 'mild',
    tiredness: 'mild',
    temperature: [37.9, 'C'],
    others: ['smell-or-taste'],
  },
  { daysAgo: 1, cough: 'mild', temperature: [37, 'C'], others: ['smell-or-taste'] },
  {
    daysAgo: 0,
    cough: 'mild',
    temperature: [37.5, 'C'],
    others: ['smell-or-taste'],
    testResult: 'negative',
  },
];

/**
 * Goes back in steps of 24 hours and keeps the current time of day, so the samples stay recent
 * whenever they are built.
 */
const timeOf = ({ daysAgo }: CheckIn) => new Date(Date.now() - daysAgo * 86_400_000);

function responseItems(checkIn: CheckIn, pages: RawQuestionnaireItem[]) {
  const { cough = 'none', breath = 'none', tiredness = 'none', others = ['none'] } = checkIn;
  const { temperature, testResult } = checkIn;
  // Answers to questions with options, by link id. Without a test the list holds only `undefined`,
  // which matches no option that has a code.
  const codes: Record<string, unknown[]> = {
    cough: [cough],
    'short-of-breath': [breath],
    tiredness: [tiredness],
    'other-symptoms': others,
    [TEST_RESULT_LINK_ID]: [testResult],
  };
  // Answers to questions without options. `tested` is answered on each check-in, with false when
  // there is no result; the test date is present only with a result.
  const values: Record<string, object | undefined> = {
    'body-temperature': temperature && {
      valueQuantity: { value: temperature[0], unit: temperature[1] },
    },
    tested: { valueBoolean: Boolean(testResult) },
    // The Swedish locale writes the local date as YYYY-MM-DD.
    [TEST_DATE_QUESTION_LINK_ID]: testResult
      ? { valueDate: timeOf(checkIn).toLocaleDateString('sv') }
      : undefined,
  };
  // A question with options gets the matching option objects themselves, so `cough: 'mild'` yields
  // the option coded `mild` with its text in the chosen language. An empty match stays empty,
  // since `??` only passes on when `option` is missing. `flat` then turns a value into a list of
  // one, and no value into an empty list.
  const answerTo = ({ linkId = '', option }: RawQuestionnaireItem) =>
    option?.filter(({ valueCoding }) => codes[linkId]?.includes(valueCoding?.code)) ??
    [values[linkId] ?? []].flat();
  return pages.map(({ linkId, item = [] }) => ({
    linkId,
    item: item.map((question) => ({ linkId: question.linkId, answer: answerTo(question) })),
  }));
}

/**
 * The questionnaire, responses and response index that a device stores after these check-ins,
 * oldest first.
 */
export function trackerHistory(checkIns: readonly CheckIn[], locale: Locale = 'en') {
  const content = symptomTracker(sayIn(locale));
  const questionnaire = {
    resourceType: 'Questionnaire',
    id: `sample-tracker-${locale}`,
    ...content,
  };
  // Ids count positions, not days: in `sampleCheckIns` the check-in of two days ago is the
  // twelfth, as day 3 is missing.
  const responses = checkIns.map((checkIn, index) => ({
    resourceType: 'QuestionnaireResponse',
    id: `sample-check-in-${index + 1}`,
    status: 'completed',
    authored: timeOf(checkIn).toISOString(),
    questionnaire: { reference: `Questionnaire/${questionnaire.id}` },
    item: responseItems(checkIn, content.item ?? []),
  }));
  // Nothing sorts the entries, so the caller's order, oldest first, is the order of the index.
  const entries = responses.map(({ id, authored }) => ({
    responseReference: `QuestionnaireResponse/${id}`,
    date: authored,
  }));
  return { questionnaire, responses, responseIndex: { [SYMPTOM_TRACKER_ACTION_ID]: entries } };
}

function toCacheEntry(resource: Resource) {
  const { resourceType } = resource;
  const id = `${resourceType}/${resource.id}`;
  // A key and value pair for `Object.fromEntries`. Two resources with the same type and id would
  // end up as one entry.
  return [`CachedResource:${id}`, { __typename: 'CachedResource', id, resourceType, resource }];
}

/** The data of `trackerHistory` as a state file that the diagnostics panel can import. */
export function trackerStateFile(checkIns: readonly CheckIn[], locale: Locale = 'en') {
  const { questionnaire, responses, responseIndex } = trackerHistory(checkIns, locale);
  const cache = Object.fromEntries([questionnaire, ...responses].map(toCacheEntry));
  // The cache is stored as a JSON string, and it comes after the spread so that it replaces a
  // slice of the same name.
  return {
    appStorage: {
      ...storedSlices(locale, { responseIndex }),
      'query-cache': JSON.stringify(cache),
    },
    localStorage: {},
  };
}
