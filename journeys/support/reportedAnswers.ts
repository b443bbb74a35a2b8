import type { Page } from 'playwright-core';
import type { RawQuestionnaireResponse, RawResponseItem } from '@/fhir';
import { expect } from './expect';
import type { JourneyBackend } from './journeyBackend';
import { press } from './steps';

export const reports = (backend: JourneyBackend) =>
  backend
    .requests()
    .filter(({ method, path }) => method === 'POST' && path.endsWith('/ombrivo/response'))
    .map(({ body }) => body as { questionnaireResponse: RawQuestionnaireResponse });

const answersOf = ({ linkId, answer, item = [] }: RawResponseItem): [unknown, unknown][] => [
  ...(answer ? [[linkId, answer] as [unknown, unknown]] : []),
  ...item.flatMap(answersOf),
];

/**
 * Waits until exactly `count` responses have been sent, and returns the answers of the last one by
 * `linkId`.
 */
export async function reportedAnswers(backend: JourneyBackend, count = 1) {
  await expect.poll(() => reports(backend)).toHaveLength(count);
  return Object.fromEntries(
    reports(backend).at(-1)?.questionnaireResponse.item?.flatMap(answersOf) ?? [],
  );
}

/**
 * Submits the open questionnaire, and waits for the reply to its report. The app sends a report in
 * the background and only once, so a page that is left too early loses it.
 */
export async function submitAndReport(page: Page) {
  const reply = page.waitForResponse('**/ombrivo/response');
  await press(page, 'Submit');
  await reply;
}
