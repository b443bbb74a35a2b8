import type { QuestionItem } from '../model';
import { getEnableWhenQuery } from './enableWhen';

type Questions = ReadonlyMap<string, QuestionItem>;

/**
 * By the link id of a question, the questions that its answer may show or hide, also by way of
 * others. Whoever watches a page asks only these again when an answer has changed.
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
