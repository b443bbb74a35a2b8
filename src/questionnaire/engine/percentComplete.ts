/*
 * Computes how far a form is filled in, as answered questions over expected ones among those
 * shown.
 */
import { isUnanswered } from '../answers';
import { getErrors } from '../validators';
import { isEnabled } from './isEnabled';
import type { Questionnaire } from './questionnaire';
import type { QuestionnaireState } from './questionnaireState';

/**
 * Counts optional questions only if they are answered. Returns 100 only if no answer is missing or
 * invalid.
 */
export function percentComplete({ groups }: Questionnaire, state: QuestionnaireState): number {
  let expected = 0;
  let answered = 0;
  for (const group of groups) {
    group.forEachWithoutRepeatingCompositeChildren((question) => {
      if (question.hidden || !isEnabled(question, state)) return;
      const answer = state.answers.get(question.linkId) ?? null;
      const isBroken = answer !== null && getErrors(question, answer) !== null;
      const isAnswered = !isBroken && !isUnanswered(question, answer);
      if (question.required || isBroken || isAnswered) expected += 1;
      if (isAnswered) answered += 1;
    });
  }
  // Also avoids 0 / 0 when no question counts.
  if (answered === 0) return 0;
  const percent = (answered / expected) * 100;
  // Rounds towards the middle: 1 of 3 gives 34 and 2 of 3 gives 66, so a started form never shows
  // 0 and an unfinished one never shows 100.
  return percent < 50 ? Math.ceil(percent) : Math.floor(percent);
}
