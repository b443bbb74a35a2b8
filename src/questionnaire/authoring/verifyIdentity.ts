/*
 * Finds identifiers that occur more than once: link ids in the whole questionnaire, extension urls
 * within a question, and codings and sync ids across questions. The first two use `repeated` and
 * give errors for the later occurrences only. The other two go through `verifyUnique`, which warns
 * about every question that shares a key.
 */
import { SUMMARY_FORMAT_EXT_URL } from '@/fhir';
import type { QuestionItem } from '../model';
import { allItems } from './allItems';
import { checkEach, errorAbout, type Finding, type Questions, warningAbout } from './finding';

/** Returns the entries that have the same key as an earlier entry. */
function repeated<Entry>(entries: readonly Entry[], keyOf: (entry: Entry) => unknown): Entry[] {
  const keys = entries.map(keyOf);
  // `indexOf` gives the first position of a key. For the keys a, b, a these positions are 0, 1, 0,
  // so only the third entry has a smaller one than its own index and is returned.
  return entries.filter((_, index) => keys.indexOf(keys[index]) < index);
}

export function verifyLinkIds(groups: readonly QuestionItem[]): Finding[] {
  return repeated(allItems(groups), ({ linkId }) => linkId).map((item) =>
    errorAbout(item, `duplicate question id ${item.linkId}`),
  );
}

/**
 * Repeats are looked for within one question at a time, and the summary format extension may occur
 * several times.
 */
export function verifyExtensions(questions: Questions): Finding[] {
  return checkEach(questions, (question) =>
    repeated(question.resource.extension ?? [], ({ url }) => url)
      .filter(({ url }) => url !== SUMMARY_FORMAT_EXT_URL)
      .map(({ url }) => errorAbout(question, `has multiple extensions with url ${url}`)),
  );
}

function verifyUnique(
  questions: Questions,
  keysOf: (question: QuestionItem) => string[],
  describe: (key: string, others: string) => string,
): Finding[] {
  // Counting is finished before any question is checked, so the first holder of a shared key is
  // warned about too.
  const counts = new Map<string, number>();
  for (const key of [...questions.values()].flatMap(keysOf))
    counts.set(key, (counts.get(key) ?? 0) + 1);

  return checkEach(questions, function* (question) {
    for (const key of keysOf(question)) {
      // Subtracts the question's own use: a key held by three questions gives "2 other questions"
      // for each, and a unique key gives 0 and no warning.
      const count = (counts.get(key) ?? 0) - 1;
      const others = `${count} other ${count > 1 ? 'questions' : 'question'}`;
      if (count > 0) yield warningAbout(question, describe(key, others));
    }
  });
}

function codingKeys({ resource }: QuestionItem): string[] {
  const codings = resource.code?.map(({ system, code }) => `${system}:${code}`) ?? [];
  // Sorting makes the order of codings irrelevant, and joining compares them as a whole: a
  // question with codings x and y doesn't match one with x alone. Without codings there is no key,
  // as otherwise all uncoded questions would match each other.
  return codings.length > 0 ? [codings.sort().join(' ')] : [];
}

export function verifyCodings(questions: Questions): Finding[] {
  return verifyUnique(
    questions,
    codingKeys,
    (key, others) => `has the same coding (${key}) as ${others}`,
  );
}

export function verifySyncIds(questions: Questions): Finding[] {
  return verifyUnique(
    questions,
    ({ syncIds }) => syncIds,
    (key, others) => `has the same syncId (${key}) as ${others} in this questionnaire`,
  );
}
