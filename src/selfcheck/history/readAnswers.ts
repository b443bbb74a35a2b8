import type { RawAnswer, RawResponseItem } from '@/fhir';

export type AnswersByLinkId = Map<string | undefined, RawAnswer[]>;

/** Without the questionnaire engine, whose converters would double the code of a screen. */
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
