/*
 * Removes the answers inside disabled groups and returns the result as a new state, leaving the
 * one passed in as it was.
 */
import { isEnabled, type QuestionnaireState } from '../../questionnaire/engine';
import type { QuestionItem } from '../../questionnaire/model';

/** A group that nobody is asked for takes the answers inside it along. */
export function withoutHiddenAnswers(
  groups: readonly QuestionItem[],
  state: QuestionnaireState,
): QuestionnaireState {
  const hidden = new Set<string>();
  const visit = (item: QuestionItem) => {
    // The walk stops at a disabled group. An enabled group is searched further down, because a
    // group nested in it can still be disabled.
    if (item.type === 'group' && !isEnabled(item, state)) {
      item.forEach(({ linkId }) => {
        hidden.add(linkId);
      });
    } else {
      item.item?.forEach(visit);
    }
  };
  groups.forEach(visit);
  return {
    ...state,
    answers: new Map([...state.answers].filter(([linkId]) => !hidden.has(linkId))),
  };
}
