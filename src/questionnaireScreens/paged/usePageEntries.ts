import { useIntl } from 'react-intl';
import type { FieldPath } from '@/core/forms';
import { useAppSelector } from '@/core/store';
import type { Questionnaire } from '@/questionnaire/engine';
import { selectPageValidity } from '../slice/pageSelectors';
import { formatPageTitle } from './formatPageTitle';
import type { PageStatus } from './PageStatusIcon';
import { pagedMessages } from './pagedMessages';

type PageEntry = {
  linkId: string;
  title: string;
  /** Absent for a page that nobody has begun. */
  status?: PageStatus;
  /** Link id of the first question without a valid answer, if the page has any answers. */
  firstError?: string;
};

export type PageMenuProps = {
  questionnaire: Questionnaire;
  form: FieldPath;
  currentPage: number;
  /** Whether the person has left the page before. */
  isVisited: (page: number) => boolean;
  changePage: (page: number, linkId?: string) => void;
};

/** The pages in their order, and after them the review. */
export function usePageEntries({ questionnaire, form, isVisited }: PageMenuProps): PageEntry[] {
  const intl = useIntl();
  const pages = useAppSelector(selectPageValidity(form));

  const entries = questionnaire.groups.map((group, page): PageEntry => {
    const { hasAnswers = false, errorQuestions = [] } = pages[group.linkId] ?? {};
    const status = errorQuestions.length > 0 ? 'incomplete' : 'complete';
    return {
      linkId: group.linkId,
      title: formatPageTitle(intl, group, page),
      status: hasAnswers || isVisited(page) ? status : undefined,
      firstError: hasAnswers ? errorQuestions[0]?.linkId : undefined,
    };
  });
  return [
    ...entries,
    { linkId: 'qr-review', title: intl.formatMessage(pagedMessages.reviewHeader) },
  ];
}
