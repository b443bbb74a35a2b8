/*
 * Shows the PDF of the answers and asks for confirmation before submitting. The Submit button just
 * opens the dialog; `handleSubmit` runs when the dialog is confirmed. The back button leads to
 * page 0, where the questions are.
 */
import { useState } from 'react';
import {
  appCommonMessages,
  BackButton,
  BodyText,
  Button,
  Heading1,
  ManagedSection,
  TopBar,
} from '@/ui';
import { pageUrl } from '../body/pageUrl';
import { CentredColumn } from './CentredColumn';
import { PdfViewer } from './PdfViewer';
import { SubmitModal } from './SubmitModal';
import { singlePageMessages } from './singlePageMessages';

type Props = {
  pdfSummaryLink?: string;
  handleSubmit: () => void;
  autoSaveLoading?: boolean;
  offset?: number;
  className?: string;
};

/** The answers as a document, before they are submitted. */
export function SinglePageReview(props: Props) {
  const { pdfSummaryLink, handleSubmit, autoSaveLoading, offset = 2, className } = props;
  const [asks, setAsks] = useState(false);
  // Replaces the whole page while the answers are being saved. The PDF is therefore requested
  // after the save, and Submit cannot be pressed before it.
  if (autoSaveLoading) return <ManagedSection loading />;

  const submit = () => {
    // Closes the dialog first, because `handleSubmit` does not have to end in a submit: the caller
    // may refuse and return to the questions.
    setAsks(false);
    handleSubmit();
  };
  return (
    <>
      <TopBar>
        <BackButton to={pageUrl(0)} />
      </TopBar>
      <CentredColumn className={className} $offset={offset} data-testid="single-page-questionnaire">
        <Heading1 text={singlePageMessages.singlePageReviewHeader} />
        <BodyText text={singlePageMessages.singlePageReviewMessage} />
        <PdfViewer
          url={pdfSummaryLink}
          contentType="application/pdf"
          style={{ marginBlock: 15, height: 'calc(100vh - 150px)' }}
        />
        <Button.Primary text={appCommonMessages.submit} onClick={() => setAsks(true)} />
      </CentredColumn>
      <SubmitModal
        show={asks}
        onHide={() => setAsks(false)}
        onSubmit={submit}
        onReviewPage
        singlePageSubmit
      />
    </>
  );
}
