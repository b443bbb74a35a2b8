/*
 * Walks a person through a questionnaire one page at a time. `WizardQuestionnaire` chooses the
 * groups and waits for the form to load, and `WizardPages` then shows the page whose number the
 * store holds. Which pages count as visible follows from the form's state, so an answer can add or
 * remove later pages. Next and Submit both go through `goOn`, which checks the answers and then
 * turns the page, calls `handleSubmit` or moves to the first error. Previous turns the page
 * without a check.
 */
import { styled } from '@mui/material/styles';
import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { Form } from '@/core/forms';
import { useRouter } from '@/core/routing';
import { useAppSelector, useAppStore } from '@/core/store';
import { Container, LiveText, PageTitle } from '@/ui';
import { appLogger } from '@/vocabulary';
import { goToPage } from '../body/goToPage';
import { pageUrl } from '../body/pageUrl';
import { QuestionnaireBody } from '../body/QuestionnaireBody';
import { scrollToQuestion } from '../body/scrollToQuestion';
import { formatPageTitle } from '../paged/formatPageTitle';
import { selectEnabledQuestions } from '../slice/enabledQuestions';
import { findFirstError } from '../slice/findFirstError';
import { selectCurrentPage, selectPageVisibility } from '../slice/pageSelectors';
import type { PageValidity } from '../slice/pageValidity';
import { useCheckedPages } from '../slice/useCheckedPages';
import { type QuestionnaireViewProps, useQuestionnaireForm } from '../slice/useQuestionnaireForm';
import { HelpTextModal } from './HelpTextModal';
import { useLeaveWarning } from './useLeaveWarning';
import { usePageTurn } from './usePageTurn';
import { WizardNav } from './WizardNav';
import { withoutIntroPages } from './withoutIntroPages';

/**
 * A CSS expression rather than a number, because only the browser knows the safe-area insets.
 * Where `dvh` is supported it replaces `vh`, since it follows the browser's bars as they appear
 * and disappear.
 */
const below = (height: string) =>
  `calc(${height} - 4rem - env(safe-area-inset-top) - env(safe-area-inset-bottom))`;

// The buttons keep their place from one page to the next, on phones at the bottom of the screen.
const Column = styled(Container.Basic)(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  minHeight: '24rem',
  paddingTop: theme.spacing(3),
  [theme.breakpoints.down('sm')]: {
    minHeight: below('100vh'),
    '@supports (height: 100dvh)': { minHeight: below('100dvh') },
  },
}));

type Props = QuestionnaireViewProps & {
  /**
   * Called without arguments, once no page has an error and no visible page follows.
   */
  handleSubmit: () => void;
  /** The person answers for the first time, and so reads the introduction. */
  isInitialResponse?: boolean;
};

/** Shows one page at a time. Next works only when all answers on the page are valid. */
export function WizardQuestionnaire({ isInitialResponse, ...props }: Props) {
  // Page numbers are indexes into the filtered list: groups [intro, A, B] become [A, B], so page 0
  // is A.
  const questionnaire = isInitialResponse
    ? props.questionnaire
    : withoutIntroPages(props.questionnaire);
  // The form must get the same filtered questionnaire as the pages below, or their page numbers
  // would not match.
  const { isLoading } = useQuestionnaireForm({ ...props, questionnaire });
  return isLoading ? null : <WizardPages {...props} questionnaire={questionnaire} />;
}

const selectPage = selectCurrentPage();

function WizardPages({ questionnaire, form, handleSubmit }: Props) {
  const intl = useIntl();
  const { history } = useRouter();
  const currentPage = useAppSelector(selectPage);
  const store = useAppStore();
  const selectVisibility = selectPageVisibility(form);
  const visibility = useAppSelector(selectVisibility);
  const checkPages = useCheckedPages(form);
  const turnTo = usePageTurn();
  const [checkedQuestions, setCheckedQuestions] = useState<ReadonlySet<string>>();
  const [helpAddress, openHelp] = useState<string>();
  useLeaveWarning();

  // True for a hidden page and also for a number beyond the last page, where the lookup gives
  // undefined.
  const isMissing = !visibility[currentPage];
  const first = visibility.indexOf(true);
  useEffect(() => {
    // Replaces the history entry, so that Back does not lead to the missing page again. With no
    // visible page, `first` is -1 and the address stays.
    if (isMissing && first >= 0) history.replace(pageUrl(first));
  }, [isMissing, first, history]);

  // Hidden pages are skipped: with visibility [true, false, true], page 2 goes back to 0 and page
  // 0 goes on to 2. Both searches give -1 when there is no such page.
  const previous = visibility.slice(0, currentPage).lastIndexOf(true);
  const nextAmong = (pages: readonly boolean[]) => pages.indexOf(true, currentPage + 1);
  const isLast = nextAmong(visibility) < 0;

  /** Opens the next page. After the last page, `submits` sends the answers. */
  const goOn = (submits: boolean) => {
    const pages = checkPages();
    // `checkPages` writes the text typed last to the form, which may show or hide the next page.
    const next = nextAmong(selectVisibility(store.getState()));
    // Submit can still turn the page, if the text typed last has made another page visible.
    const isSubmit = submits && next < 0;
    // Before a submit the pages already passed count too, but Next is held up only by errors on
    // the current page.
    const error = findFirstError(isSubmit ? pages : pages.filter(isShown));
    // Keeps the questions enabled at this moment. One that becomes enabled later is not in the
    // set, and a check without errors clears it.
    setCheckedQuestions(error && selectEnabledQuestions(form)(store.getState()));
    if (!error) {
      // If Next finds that the following pages have just been hidden, neither branch runs and the
      // person stays here.
      if (isSubmit) handleSubmit();
      else if (next >= 0) turnTo(next);
      return;
    }
    appLogger.warn('Attempted to submit wizard page questionnaire with validation errors');
    // The error can be on another page only after a submit, because Next looks at the current page
    // alone.
    if (error.page === currentPage) scrollToQuestion(error.linkId);
    else goToPage(history.push, error.page, error.linkId);
  };
  // May stand below `goOn`, which runs only on a click, when this constant is already set.
  const isShown = ({ pageNumber }: PageValidity) => pageNumber === currentPage;

  // Undefined while the page number is out of range, so no title is shown until the effect above
  // has changed the address.
  const group = questionnaire.groups[currentPage];
  const title = group && formatPageTitle(intl, group, currentPage);
  const help = questionnaire.helpTextModalConfig.find(({ url }) => url === helpAddress);
  return (
    <>
      {title && <PageTitle title={title} />}
      <LiveText>{title}</LiveText>
      {help && <HelpTextModal help={help} onClose={() => openHelp(undefined)} />}
      <Column>
        <Form model={form}>
          <QuestionnaireBody
            questionnaire={questionnaire}
            form={form}
            paged
            page={currentPage}
            showValidation={checkedQuestions}
            hideDivider
            hideGroupText
            presentationMode={questionnaire.presentationMode}
            openModalHelpText={openHelp}
          />
        </Form>
        <WizardNav
          onPrev={previous < 0 ? undefined : () => turnTo(previous)}
          onNext={isLast ? undefined : () => goOn(false)}
          onSubmit={() => goOn(true)}
        />
      </Column>
    </>
  );
}
