import type { RawQuestionnaireResponse, RawResponseItem } from '@/fhir';
import { expect } from './expect';
import type { JourneyBackend } from './journeyBackend';

export const reports = (backend: JourneyBackend) =>
  backend
    .requests()
    .filter(({ method, path }) => method === 'POST' && path.endsWith('/ombrivo/response'))
    .map(({ body }) => body as { questionnaireResponse: RawQuestionnaireResponse });

const answersOf = ({ linkId, answer, item = [] }: RawResponseItem): [unknown, unknown][] => [
  ...(answer ? [[linkId, answer] as [unknown, unknown]] : []),
  ...item.flatMap(answersOf),
];

/** Waits until exactly one response has been sent, and returns its answers by `linkId`. */
export async function reportedAnswers(backend: JourneyBackend) {
  await expect.poll(() => reports(backend)).toHaveLength(1);
  return Object.fromEntries(
    reports(backend)[0]?.questionnaireResponse.item?.flatMap(answersOf) ?? [],
  );
}
