import type { PageValidity } from './pageValidity';

/** Where the first answer is missing or wrong, if any is. */
export function findFirstError(pages: readonly PageValidity[]) {
  const page = pages.find(({ errorQuestions }) => errorQuestions.length > 0);
  const question = page?.errorQuestions[0];
  return question && { page: page.pageNumber, linkId: question.linkId };
}
