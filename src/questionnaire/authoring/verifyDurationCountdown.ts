/*
 * Checks each `durationCountdown` question together with the two questions it links to, one for
 * the duration and one for the elapsed time. `verifyLink` yields findings and also returns the
 * linked question, so `yield*` passes the findings on and hands the question to the checks that
 * follow. Errors about a linked question's own options or visibility are attached to that question
 * and not to the countdown.
 */
import type { QuestionItem } from '../model';
import { checkEach, errorAbout, type Finding, type Questions } from './finding';

/**
 * Yields the errors in a countdown's link to another question. Returns that question if its input
 * type is `duration`.
 */
function* verifyLink(
  countdown: QuestionItem,
  property: string,
  linkId: string | undefined,
  questions: Questions,
): Generator<Finding, QuestionItem | undefined> {
  const linked = questions.get(linkId ?? '');
  if (!linkId) {
    yield errorAbout(countdown, `must link a question to its ${property} property`);
  } else if (!linked) {
    yield errorAbout(
      countdown,
      `refers to a question (${linkId}) that doens't exist in the questionnaire`,
    );
  } else if (linked.inputType !== 'duration') {
    yield errorAbout(
      countdown,
      `must link a question of type duration to its ${property} property`,
    );
  } else {
    // Only a single option displayed as 'minutes' passes; 'minutes' plus 'hours' is an error. The
    // question is still returned afterwards, so its other checks run too.
    if (linked.options?.length !== 1 || linked.options[0]?.display !== 'minutes') {
      yield errorAbout(
        linked,
        'is linked to a question of type durationCountdown, which only supports minutes option at this time',
      );
    }
    return linked;
  }
  return undefined;
}

export function verifyDurationCountdown(questions: Questions): Finding[] {
  return checkEach(questions, function* (countdown) {
    if (countdown.inputType !== 'durationCountdown') return;
    const duration = yield* verifyLink(
      countdown,
      'Duration',
      countdown.linkedDurationQuestion,
      questions,
    );
    // Runs even if the duration link failed, so problems in both links show up in one pass.
    const elapsed = yield* verifyLink(
      countdown,
      'Elapsed Time',
      countdown.linkedElapsedTimeQuestion,
      questions,
    );
    // The duration needs no such guard: once `elapsed` is a question, an undefined `duration`
    // can't equal it.
    if (!elapsed) return;
    // Comparing objects is enough, since both come from the same `questions` and one link id gives
    // one object.
    if (elapsed === duration)
      yield errorAbout(countdown, 'must have its properties linked to different questions');
    if (!elapsed.hidden) {
      yield errorAbout(
        elapsed,
        'is used to record the elapsed time since the start of a question of type durationCountdown. It must be set to hidden.',
      );
    }
  });
}
