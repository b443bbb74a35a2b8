/*
 * Checks the links from one question to others: enable-when conditions, linked questions and
 * summarized questions. Each kind of link is given as a `Links` function from a question to the
 * link ids it names, so that the search for missing questions and the search for circles work for
 * all three. An id that `questions` doesn't contain is reported as missing, and the search for
 * circles goes no further from it.
 */
import { ENABLE_WHEN_QUERY_EXT_URL, Extension, type RawEnableWhen } from '@/fhir';
import { getEnableWhenQuery } from '../engine';
import { expectedAnswer } from '../engine/enableWhen';
import type { QuestionItem } from '../model';
import { checkEach, errorAbout, type Finding, type Questions, questionLabel } from './finding';

/**
 * Undefined stands for a question without links of this kind.
 */
type Links = (question: QuestionItem) => readonly string[] | undefined;

function missingQuestions(
  question: QuestionItem,
  linkIds: readonly string[],
  questions: Questions,
): Finding[] {
  return linkIds
    .filter((linkId) => !questions.has(linkId))
    .map((linkId) =>
      errorAbout(
        question,
        `refers to a question (${linkId}) that doesn't exist in the questionnaire`,
      ),
    );
}

/**
 * Collects all link ids that can be reached from `start` and looks for its own id among them. With
 * links a to b, b to c and c to a, starting at a collects b, c and a, so a is in a circle. A
 * question d that links to a is not, since nothing leads back to d. The Set holds each id once, so
 * the loop ends even in a circle that `start` is not part of.
 */
function leadsBackToItself(start: QuestionItem, linksOf: Links, questions: Questions): boolean {
  // A loop over a Set also visits the link ids that are added to the Set meanwhile.
  const reached = new Set(linksOf(start));
  for (const linkId of reached) {
    const question = questions.get(linkId);
    for (const next of (question && linksOf(question)) ?? []) reached.add(next);
  }
  return reached.has(start.linkId);
}

const isRule = (condition: RawEnableWhen) =>
  Extension.getExtension(condition, ENABLE_WHEN_QUERY_EXT_URL) !== null;

/**
 * A condition with `hasAnswer`, whether true or false, is not followed when looking for circles. A
 * condition without a question adds nothing.
 */
const awaitedQuestions: Links = ({ enableWhen }) =>
  enableWhen?.flatMap(({ question, hasAnswer }) => (hasAnswer === undefined && question) || []);

function* conditionProblems(condition: RawEnableWhen, awaited: QuestionItem): Generator<string> {
  const label = questionLabel(awaited);
  const type = awaited.type?.toLowerCase();
  const { answerBoolean, answerCoding, hasAnswer } = condition;

  // The first branch that applies decides, so a sub-question is not also checked for its type.
  // Only the branch for codings can yield two problems.
  if (awaited.parent?.inputType === 'question') {
    yield `visibility cannot depend on sub-question ${label}`;
  } else if (answerBoolean !== undefined && type !== 'boolean') {
    yield `visibility depends on non-boolean question ${label}`;
  } else if (answerCoding) {
    if (type !== 'choice' && type !== 'open-choice')
      yield `visibility depends on non-choice question ${label})`;
    // Options are matched by code alone; the system of the coding plays no part.
    if (!awaited.options?.some(({ code }) => code === answerCoding.code)) {
      yield `is enabled by option "${answerCoding.code}" that doesn't exist in question ${label}`;
    }
  } else if (!expectedAnswer(condition) && hasAnswer === undefined) {
    // `hasAnswer: false` is a complete condition, which is why the test is for undefined and not
    // for a falsy value.
    yield 'has an incomplete enable when';
  }
}

export function verifyEnableWhen(questions: Questions): Finding[] {
  return checkEach(questions, function* (question) {
    const conditions = question.enableWhen ?? [];
    // A rule condition is judged by its query, so the question it may name is not looked up.
    const linkIds = conditions
      .filter((condition) => !isRule(condition))
      .map((condition) => condition.question ?? '');
    yield* missingQuestions(question, linkIds, questions);
    if (leadsBackToItself(question, awaitedQuestions, questions))
      yield errorAbout(question, 'has circular enable-when questions');

    for (const condition of conditions) {
      // Undefined for a question that doesn't exist. That was reported above, so such a condition
      // is passed over below unless it is a rule.
      const awaited = questions.get(condition.question ?? '');
      if (isRule(condition)) {
        if (!getEnableWhenQuery(condition))
          yield errorAbout(question, 'Empty DS Rule for enable when');
      } else if (awaited) {
        for (const problem of conditionProblems(condition, awaited))
          yield errorAbout(question, problem);
      }
    }
  });
}

function verifyLinks(
  questions: Questions,
  inputType: string,
  relation: string,
  linksOf: Links,
): Finding[] {
  // Only questions of the given input type are checked, but the search for circles follows
  // `linksOf` through questions of other input types as well.
  return checkEach(questions, function* (question) {
    if (question.inputType !== inputType) return;
    const linkIds = linksOf(question) ?? [];
    // A missing list and an empty one are the same error.
    if (linkIds.length === 0) yield errorAbout(question, `has no ${relation} questions`);
    yield* missingQuestions(question, linkIds, questions);
    if (leadsBackToItself(question, linksOf, questions))
      yield errorAbout(question, `has circular ${relation} questions`);
  });
}

export function verifyLinkedQuestions(questions: Questions): Finding[] {
  // The first 'linked' selects the input type, the second is the word used in the messages.
  return verifyLinks(questions, 'linked', 'linked', ({ linkedQuestionIds }) => linkedQuestionIds);
}

export function verifySummaries(questions: Questions): Finding[] {
  return verifyLinks(
    questions,
    'summary',
    'summarized',
    ({ summarizedQuestions }) => summarizedQuestions,
  );
}
