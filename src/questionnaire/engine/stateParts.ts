import type { QuestionItem } from '../model';
import {
  type ByLinkId,
  byLinkId,
  type QuestionnaireState,
  type StateOptions,
} from './questionnaireState';

/** The part of the state that lies under one item. */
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

/** Where both states hold something for a question, the second one counts. */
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
