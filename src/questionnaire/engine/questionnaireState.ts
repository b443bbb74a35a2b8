import { OrderedMap } from 'immutable';
import { persistentAnswer } from '../answers';
import type { AnswerMetadata, QuestionItem } from '../model';

/** A native Map, or the Immutable.js map that a form uses. */
export type ByLinkId<Value> = Iterable<[string, Value]> & {
  get(linkId: string): Value | undefined;
};

export type QuestionnaireState = {
  /** The items at every depth. */
  questions: ByLinkId<QuestionItem>;
  answers: ByLinkId<unknown>;
  metadata?: ByLinkId<AnswerMetadata>;
  /** Results of the decision-support queries in conditions, by the query itself. */
  dslResults?: ReadonlyMap<string, unknown>;
};

/** `persistent` selects Immutable.js maps, which a form needs, instead of native Maps. */
export type StateOptions = { persistent?: boolean };

export function byLinkId<Value>(
  entries: Iterable<[string, Value]>,
  { persistent }: StateOptions,
): ByLinkId<Value> {
  return persistent ? OrderedMap(entries) : new Map(entries);
}

export function answersByLinkId(
  answers: ReadonlyMap<QuestionItem, unknown>,
  { persistent }: StateOptions,
): ByLinkId<unknown> {
  const held = Array.from(answers, ([question, answer]): [string, unknown] => [
    question.linkId,
    persistent ? persistentAnswer(question, answer) : answer,
  ]);
  return byLinkId(held, { persistent });
}
