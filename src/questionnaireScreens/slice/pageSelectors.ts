import { shallowEqual } from 'react-redux';
import { createSelector } from 'reselect';
import { selectRouteQuery } from '@/core/appState';
import type { FieldPath } from '@/core/forms';
import type { RootState } from '@/core/store';
import type { QuestionItem } from '@/questionnaire/model';
import { selectEnabledQuestions } from './enabledQuestions';
import { checkPage, type PageValidity } from './pageValidity';
import { perForm } from './perForm';
import { selectQuestionnaire, selectQuestionShapedState } from './qnrSelectors';

/**
 * The validity of each page, by the link id of the page's group. The keys may not be in page order,
 * because objects list keys made of digits first. `pageNumber` has the order.
 */
type PageValidities = Readonly<Record<string, PageValidity>>;

const noPages: readonly QuestionItem[] = [];

const selectPages = (form: FieldPath) => (root: RootState) =>
  selectQuestionnaire(form)(root)?.groups ?? noPages;

export const selectPageValidity = perForm((form) =>
  createSelector(
    [selectPages(form), selectQuestionShapedState(form), selectEnabledQuestions(form)],
    (pages, state, enabled): PageValidities =>
      Object.fromEntries(
        pages.map((page, number) => [page.linkId, checkPage(page, number, state, enabled)]),
      ),
    { memoizeOptions: { resultEqualityCheck: isSameValidity } },
  ),
);

/** Keeps the previous result if no page has changed, so that components do not render again. */
function isSameValidity(before: PageValidities, now: PageValidities): boolean {
  const pages = Object.entries(now);
  return (
    pages.length === Object.keys(before).length &&
    pages.every(([linkId, page]) => isSamePage(page, before[linkId]))
  );
}

function isSamePage(page: PageValidity, before: PageValidity | undefined): boolean {
  return (
    shallowEqual({ ...page, errorQuestions: null }, { ...before, errorQuestions: null }) &&
    shallowEqual(page.errorQuestions, before?.errorQuestions)
  );
}

export const selectAllPagesValid = (form: FieldPath) => (root: RootState) =>
  Object.values(selectPageValidity(form)(root)).every(
    ({ errorQuestions }) => errorQuestions.length === 0,
  );

/** By page number, whether the page has a question whose conditions are met. */
export const selectPageVisibility = perForm((form) =>
  createSelector(
    [selectPages(form), selectEnabledQuestions(form)],
    (pages, enabled): readonly boolean[] => pages.map((page) => hasQuestion(page, enabled)),
  ),
);

function hasQuestion(page: QuestionItem, enabled: ReadonlySet<string>): boolean {
  let isFound = false;
  page.forEachWithoutRepeatingCompositeChildren(({ type, linkId }) => {
    isFound ||= type !== 'group' && enabled.has(linkId);
  });
  return isFound;
}

/** The page number in the URL, from 0. Anything that is no page number means the first page. */
export const selectCurrentPage = () => {
  const selectQuery = selectRouteQuery();
  return (root: RootState): number =>
    Math.max(0, Number.parseInt(selectQuery(root).page ?? '', 10) || 0);
};
