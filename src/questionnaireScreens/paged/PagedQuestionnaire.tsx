/*
 * Puts together the paged view of a questionnaire: top bar, page menu, the current page or the
 * review, navigation buttons and submit bar. The page number comes in as a prop. The menus and the
 * buttons share one function that saves and then pushes the new page to the router's history, and
 * the next `currentPage` decides what is shown. Pages left so far are remembered here and control
 * when missing answers are pointed out.
 */
import useMediaQuery from '@mui/material/useMediaQuery';
import { type ReactNode, useRef } from 'react';
import { selectNetworkConnected } from '@/core/appState';
import { Form } from '@/core/forms';
import { useRouter } from '@/core/routing';
import { useAppSelector } from '@/core/store';
import { AlertsBanner } from '../alerts/AlertsBanner';
import { goToPage } from '../body/goToPage';
import { QuestionnaireBody } from '../body/QuestionnaireBody';
import { type QuestionnaireViewProps, useQuestionnaireForm } from '../slice/useQuestionnaireForm';
import { besideMenu } from '../topNav/highWindow';
import { QuestionnaireTopNav } from '../topNav/QuestionnaireTopNav';
import { topNavBottom } from '../topNav/topNavBottom';
import { MobilePageMenu } from './MobilePageMenu';
import { PageColumn } from './PageColumn';
import { PageNavButtons } from './PageNavButtons';
import { SidePageMenu } from './SidePageMenu';
import { SubmitFooter } from './SubmitFooter';
import { useVisitedPages } from './useVisitedPages';

type Props = QuestionnaireViewProps & {
  /** Page number, from 0. The number after the last question page is the review. */
  currentPage: number;
  handleAutoSave: () => void;
  handleSaveAndExit?: () => void;
  openSubmitModal: () => void;
  readOnly?: boolean;
  /** Defaults to the questionnaire's own. */
  title?: string;
  hasGlobalHeader?: boolean;
  hideOfflineBanner?: boolean;
  /** Content of the review page. */
  children: ReactNode;
};

/** One page of questions at a time, with a menu of all pages and a review after the last. */
export function PagedQuestionnaire(props: Props) {
  const { questionnaire, form, currentPage, readOnly, handleAutoSave } = props;
  const { isLoading } = useQuestionnaireForm(props);
  const { history } = useRouter();
  const visited = useVisitedPages(currentPage);
  // `PageColumn` uses the same query for its margin, so the column makes room exactly when the
  // side menu is shown.
  const isWide = useMediaQuery(besideMenu);
  const isConnected = useAppSelector(selectNetworkConnected());
  const topNav = useRef<HTMLDivElement>(null);
  // Must stay below the hooks, since React needs the same hooks in the same order on every render,
  // loading or not.
  if (isLoading) return null;

  const reviewPage = questionnaire.groups.length;
  // With 3 groups, pages 0 to 2 hold questions, and 3 or any higher number shows the review.
  const isReview = currentPage >= reviewPage;
  // After a visit to the review, every page shows its missing answers.
  const isVisited = (page: number) => isReview || visited.has(reviewPage) || visited.has(page);

  // Saves before navigating, except when read-only. A `linkId` names the question to go to on the
  // new page; the navigation buttons pass none.
  const changePage = (page: number, linkId?: string) => {
    if (!readOnly) handleAutoSave();
    goToPage(history.push, page, linkId);
  };
  // Both menus get the same props, so they agree on status and navigation whichever one the window
  // width selects.
  const menu = { questionnaire, form, currentPage, isVisited, changePage };
  // Shared by the top bar and `topNavBottom`, so that the side menu starts where the bars that are
  // really shown end.
  const bars = {
    hasGlobalHeader: props.hasGlobalHeader,
    showOfflineBanner: !isConnected && !props.hideOfflineBanner,
  };

  return (
    <>
      <QuestionnaireTopNav
        ref={topNav}
        title={props.title ?? questionnaire.title}
        form={form}
        {...bars}
      >
        {!isWide && <MobilePageMenu {...menu} />}
      </QuestionnaireTopNav>
      {isWide && <SidePageMenu {...menu} top={topNavBottom(bars)} />}
      <PageColumn>
        <AlertsBanner sideNav />
        {isReview ? (
          props.children
        ) : (
          <Form model={form}>
            <QuestionnaireBody
              questionnaire={questionnaire}
              form={form}
              paged
              page={currentPage}
              showValidation={isVisited(currentPage)}
              disabled={readOnly}
              handleAutoSave={handleAutoSave}
            />
          </Form>
        )}
        <PageNavButtons
          page={currentPage}
          totalPages={reviewPage}
          handleChangePage={changePage}
          handleSaveAndExit={readOnly ? undefined : props.handleSaveAndExit}
        />
      </PageColumn>
      <SubmitFooter
        questionnaire={questionnaire}
        form={form}
        readOnly={readOnly}
        topNav={topNav}
        open={props.openSubmitModal}
      />
    </>
  );
}
