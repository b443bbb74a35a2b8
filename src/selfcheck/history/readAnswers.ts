import type { RawAnswer, RawResponseItem } from '@/fhir';

export type AnswersByLinkId = Map<string | undefined, RawAnswer[]>;

/**
 * Collects the answers of a response by link id. The questionnaire engine is not used here, since
 * it would double the code that a screen loads.
 */
export function readAnswers(
  items?: RawResponseItem[] | null,
  answers: AnswersByLinkId = new Map(),
): AnswersByLinkId {
  for (const { linkId, answer, item } of items ?? []) {
    if (answer?.length) answers.set(linkId, answer);
    readAnswers(item, answers);
  }
  return answers;
}
