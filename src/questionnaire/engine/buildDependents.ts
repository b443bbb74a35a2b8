import type { QuestionItem } from '../model';
import { getEnableWhenQuery } from './enableWhen';

type Questions = ReadonlyMap<string, QuestionItem>;

/**
 * Maps the link id of a question to all questions that its answer may show or hide, directly or
 * through other questions. After a change, a page needs to update only these.
 */
export function buildDependents(
  questions: Questions,
): ReadonlyMap<string, readonly QuestionItem[]> {
  const dependents = new Map<string, QuestionItem[]>();
  for (const question of questions.values()) {
    for (const linkId of influencesOn(question, questions)) {
      const others = dependents.get(linkId);
      if (others) others.push(question);
      else dependents.set(linkId, [question]);
    }
  }
  return dependents;
}

function influencesOn(
  { enableWhen = [], parent }: QuestionItem,
  questions: Questions,
  found = new Set<string>(),
): ReadonlySet<string> {
  if (parent) influencesOn(parent, questions, found);
  for (const condition of enableWhen) {
    const { question: linkId } = condition;
    if (!linkId || found.has(linkId) || getEnableWhenQuery(condition) !== undefined) continue;
    found.add(linkId);
    const asked = questions.get(linkId);
    if (asked) influencesOn(asked, questions, found);
  }
  return found;
}
