import type { PageValidity } from './pageValidity';

/** Returns the page and the link id of the first question without a valid answer, if any. */
export function findFirstError(pages: readonly PageValidity[]) {
  const page = pages.find(({ errorQuestions }) => errorQuestions.length > 0);
  const question = page?.errorQuestions[0];
  return question && { page: page.pageNumber, linkId: question.linkId };
}
