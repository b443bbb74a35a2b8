/*
 * Builds initial answers, sample answers and matching metadata for a questionnaire. All three
 * start from the same list of questions that can hold an answer, so their link ids agree.
 */
import { DateTime } from 'luxon';
import type { RawQuantity } from '@/fhir';
import { buildInitialAnswer, buildNonEmptyAnswer } from '../answers';
import type { AnswerMetadata, QuestionItem } from '../model';
import { holdsAnswer } from './holdsAnswer';
import type { Questionnaire } from './questionnaire';
import { answersByLinkId, type ByLinkId, byLinkId, type StateOptions } from './questionnaireState';

function questionsWithAnswer({ groups }: Questionnaire): QuestionItem[] {
  const questions: QuestionItem[] = [];
  for (const group of groups) {
    // The members of a composite question are not visited separately, because their answers are
    // part of the composite one.
    group.forEachWithoutRepeatingCompositeChildren((question) => {
      if (holdsAnswer(question)) questions.push(question);
    });
  }
  return questions;
}

export function buildInitialAnswers(
  questionnaire: Questionnaire,
  options: StateOptions = {},
): ByLinkId<unknown> {
  const questions = questionsWithAnswer(questionnaire);
  // A question without an initial answer still gets an entry, with the value undefined.
  return answersByLinkId(new Map(questions.map((q) => [q, buildInitialAnswer(q)])), options);
}

/** Builds answers for previews. Questions whose answer has expired stay unanswered. */
export function buildSampleAnswers(
  questionnaire: Questionnaire,
  { metadata, ...options }: StateOptions & { metadata?: ByLinkId<AnswerMetadata> } = {},
): ByLinkId<unknown> {
  const questions = questionsWithAnswer(questionnaire).filter(
    (question) => !question.isExpired(metadata?.get(question.linkId)),
  );
  return answersByLinkId(new Map(questions.map((q) => [q, buildNonEmptyAnswer(q)])), options);
}

/** Builds the metadata that the sample answers would have if they had been given on `date`. */
export function buildFakeAnswerMetadata(
  questionnaire: Questionnaire,
  date: Date,
): ByLinkId<AnswerMetadata> {
  const entries = questionsWithAnswer(questionnaire).flatMap((question) => {
    const metadata = age(question, date);
    // The empty array makes `flatMap` drop questions that have neither period, or only an expiry
    // that has not been reached.
    return metadata ? [[question.linkId, metadata] as [string, AnswerMetadata]] : [];
  });
  return byLinkId(entries, { persistent: true });
}

function age(question: QuestionItem, date: Date): AnswerMetadata | null {
  const { type, confirmExpireIf, confirmAfter, expireAfter } = question;
  // For some questions, only the answer "no" expires, but the sample answer is "yes".
  const growsOld = type !== 'boolean' || confirmExpireIf?.valueBoolean !== false;
  // Expiry is tested first, so an answer past both periods is only expired and does not also ask
  // for confirmation. `expiredAt` receives the day the answer was given, not the day the period
  // ended.
  if (expireAfter && growsOld && isOlderThan(expireAfter, date)) return { expiredAt: date };
  if (!confirmAfter) return null;
  return { updatedAt: date, confirmationRequired: growsOld && isOlderThan(confirmAfter, date) };
}

/**
 * With a period of 2 days, an answer from 3 days ago lies before the limit and is older, while one
 * from yesterday is not. A quantity without a unit never makes an answer old, and the empty
 * fallback key only satisfies the type checker.
 */
function isOlderThan({ value, unit }: RawQuantity, date: Date): boolean {
  return (
    Boolean(unit) &&
    DateTime.now()
      .minus({ [unit ?? '']: value })
      .toJSDate() > date
  );
}
