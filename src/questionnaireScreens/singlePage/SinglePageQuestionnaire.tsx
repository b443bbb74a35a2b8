/*
 * Shows the whole questionnaire on one page and guards the way out of it. Submit and Continue both
 * pass through `goOn`, which checks the pages and the optional review checkbox, then either leaves
 * or turns on the error messages and leads to the first error. With `renderSummary`, page 1 shows
 * the PDF summary instead of the questions, and its submit button goes through the same check.
 * Answers and validity live in the store under `form`; the component itself remembers just which
 * questions have been checked.
 */
import { useState } from 'react';
import { selectHasCarePlanHomeFeature } from '@/core/appState';
import { Form } from '@/core/forms';
import { useRouteContext, useRouter } from '@/core/routing';
import { useAppSelector, useAppStore } from '@/core/store';
import { appCommonMessages, Button, ButtonGroup, type TextOrMessage } from '@/ui';
import { appLogger } from '@/vocabulary';
import { goToPage } from '../body/goToPage';
import { QuestionnaireBody } from '../body/QuestionnaireBody';
import { scrollToQuestion } from '../body/scrollToQuestion';
import { BackLink } from '../paged/BackLink';
import { selectEnabledQuestions } from '../slice/enabledQuestions';
import { findFirstError } from '../slice/findFirstError';
import { selectAllPagesValid } from '../slice/pageSelectors';
import { selectReviewed } from '../slice/qnrSelectors';
import { useCheckedPages } from '../slice/useCheckedPages';
import { type QuestionnaireViewProps, useQuestionnaireForm } from '../slice/useQuestionnaireForm';
import { CentredColumn } from './CentredColumn';
import { ReviewConfirmation } from './ReviewConfirmation';
import { SinglePageReview } from './SinglePageReview';
import { TaskBanner } from './TaskBanner';
import { useQuestionnaireLanguage } from './useQuestionnaireLanguage';

type Props = QuestionnaireViewProps & {
  handleSubmit: () => void;
  submitText?: TextOrMessage;
  /**
   * Disables the questions, drops the optional labels and leaves out the button, so nothing can be
   * submitted from this view.
   */
  readOnly?: boolean;
  bannerImageUrl?: string;
  /** Columns that stay empty on each side, out of 12. */
  offset?: number;
  className?: string;
  /**
   * Affects the submit button below the questions. Continue and the submit button of the summary
   * stay enabled and rely on the check in `goOn`.
   */
  disableSubmitWhileErrors?: boolean;
  /** Adds a checkbox that the person must check before submitting, to confirm the answers. */
  requireReview?: boolean;
  /** Adds a second page, which shows the answers as a PDF and has the submit button. */
  renderSummary?: boolean;
  pdfSummaryLink?: string;
  /**
   * Counted from 0. The summary needs both the value 1 and `renderSummary`; otherwise the
   * questions are shown.
   */
  currentPage?: number;
  /** Called before the PDF page opens, so that the PDF contains the current answers. */
  handleAutoSave?: () => void;
  /**
   * Used by the summary alone, which waits until the save has finished before it shows the PDF.
   */
  autoSaveLoading?: boolean;
};

/** All questions one below the other, with one button at the end. */
export function SinglePageQuestionnaire(props: Props) {
  const { questionnaire, form, handleSubmit, readOnly, requireReview, renderSummary } = props;
  const { offset = 2, className, currentPage = 0 } = props;
  const { isLoading } = useQuestionnaireForm(props);
  const language = useQuestionnaireLanguage(questionnaire.resource.language, isLoading);
  const { history } = useRouter();
  const route = useRouteContext();
  const hasActivityPage = useAppSelector(selectHasCarePlanHomeFeature());
  const store = useAppStore();
  const checkPages = useCheckedPages(form);
  const isValid = useAppSelector(selectAllPagesValid(form));
  const isReviewed = useAppSelector(selectReviewed(form));
  // Undefined until an attempt is refused, so a person who is still filling in the form sees no
  // errors. Afterwards it has the questions that were enabled at the latest refused attempt.
  const [checkedQuestions, setCheckedQuestions] = useState<ReadonlySet<string>>();
  // Must stay below the hooks, since React needs the same hooks to run on each render.
  if (isLoading) return null;

  // Calls `leave` if there is no error and the review is either confirmed or not required. An
  // unchecked review box alone is enough to refuse.
  const goOn = (leave: () => void) => {
    const error = findFirstError(checkPages());
    if (!error && (isReviewed || !requireReview)) return leave();
    // Read from the store at this moment instead of subscribed to. A question that an answer
    // reveals later is not in the set and shows no error until the next refused attempt.
    setCheckedQuestions(selectEnabledQuestions(form)(store.getState()));
    appLogger.warn('Attempted to submit single page questionnaire with validation errors');
    // From the summary, the questions must be opened first, so the first error goes along as the
    // target. If just the review is missing, `error` is undefined and page 0 opens without a
    // target. On page 0 itself, scrolling is enough.
    if (currentPage > 0) goToPage(history.push, 0, error?.linkId);
    else if (error) scrollToQuestion(error.linkId);
  };
  const submit = () => goOn(handleSubmit);
  // Runs only after `goOn` has accepted the answers.
  const goToSummary = () => {
    props.handleAutoSave?.();
    goToPage(history.push, 1);
  };

  // The summary can be open while answers are missing, for example when it is the first page
  // rendered. That is why it gets `submit` with the check and not `handleSubmit` itself.
  if (renderSummary && currentPage === 1) {
    return (
      <SinglePageReview
        pdfSummaryLink={props.pdfSummaryLink}
        handleSubmit={submit}
        autoSaveLoading={props.autoSaveLoading}
        offset={offset}
        className={className}
      />
    );
  }
  return (
    <>
      {props.bannerImageUrl && <TaskBanner bannerImage={props.bannerImageUrl} />}
      <CentredColumn
        {...language}
        className={className}
        $offset={offset}
        data-testid="single-page-questionnaire"
      >
        {readOnly && hasActivityPage && <BackLink to={`${route.up(3)}/activity`} />}
        <Form model={form}>
          <QuestionnaireBody
            questionnaire={questionnaire}
            form={form}
            showValidation={checkedQuestions}
            hideDivider
            showOptionalLabel={!readOnly}
            disabled={readOnly}
          />
          {requireReview && <ReviewConfirmation showValidation={checkedQuestions !== undefined} />}
        </Form>
        {!readOnly && (
          <ButtonGroup>
            {renderSummary ? (
              <Button.Primary text={appCommonMessages.continue} onClick={() => goOn(goToSummary)} />
            ) : (
              <Button.Primary
                text={props.submitText ?? appCommonMessages.submit}
                disabled={props.disableSubmitWhileErrors && !isValid}
                onClick={submit}
              />
            )}
          </ButtonGroup>
        )}
      </CentredColumn>
    </>
  );
}
