import type { QuestionItem } from '../model';
import {
  type ByLinkId,
  byLinkId,
  type QuestionnaireState,
  type StateOptions,
} from './questionnaireState';

/** Returns the part of the state for one item and all items inside it. */
export function sliceState(
  { questions, answers, metadata = new Map(), dslResults }: QuestionnaireState,
  item: QuestionItem,
  options: StateOptions = {},
): QuestionnaireState {
  const linkIds = new Set<string>();
  item.forEach(({ linkId }) => {
    linkIds.add(linkId);
  });
  const under = <Value>(all: ByLinkId<Value>) => [...all].filter(([linkId]) => linkIds.has(linkId));
  return {
    questions: new Map(under(questions)),
    answers: byLinkId(under(answers), options),
    metadata: byLinkId(under(metadata), options),
    dslResults,
  };
}

/** Merges two states. If both have a question, the second state takes precedence. */
export function mergeState(
  first: QuestionnaireState,
  second: QuestionnaireState,
  options: StateOptions = {},
): QuestionnaireState {
  return {
    ...first,
    questions: second.questions,
    answers: byLinkId([...first.answers, ...second.answers], options),
    metadata: byLinkId([...(first.metadata ?? []), ...(second.metadata ?? [])], options),
  };
}
