/*
 * Asks the person to confirm a submit. It keeps no state: the parent controls `show`, and must set
 * it to false itself in `onHide` and after `onSubmit`. Two flags choose the text, and the optional
 * link leads to the summary of the answers.
 */
import { useId } from 'react';
import {
  BodyText,
  Button,
  Dialog,
  DialogActions,
  DialogContent,
  DialogTitle,
  glyphs,
  Heading2,
  InheritColourIcon,
  LinkButton,
  MessageOrText,
} from '@/ui';
import { submitModalMessages } from './submitModalMessages';

type Props = {
  show: boolean;
  onHide: () => void;
  onSubmit: () => void;
  /** Opens the summary of the answers. `onReviewPage` tells whether it is already open. */
  goToReview?: (onReviewPage: boolean) => void;
  /**
   * Selects the wording of the link, "go to" or "go back to" the review, and is handed on to
   * `goToReview`. Counts as false if left out.
   */
  onReviewPage?: boolean;
  /**
   * Disables the confirming button while answers are being saved. Cancelling stays possible.
   */
  autoSaveLoading?: boolean;
  /** The answers can still be changed after they are submitted. */
  canResubmit?: boolean;
  /** Leaves out the link to the summary. */
  singlePageSubmit?: boolean;
};

/**
 * With neither `canResubmit` nor `singlePageSubmit`, the warning and the review link are both
 * shown. With `singlePageSubmit`, the warning appears without the link, even if `canResubmit` is
 * set too. With `canResubmit` alone, both are left out.
 */
export function SubmitModal(props: Props) {
  const { show, onHide, onSubmit, goToReview, onReviewPage = false, autoSaveLoading } = props;
  const { canResubmit, singlePageSubmit } = props;
  // Connects the dialog to its title for screen readers, with an id that stays unique if several
  // dialogs are rendered.
  const titleId = useId();
  return (
    <Dialog open={show} onClose={onHide} responsiveFullScreen="xs" aria-labelledby={titleId}>
      <DialogTitle id={titleId} onClose={onHide}>
        <MessageOrText>{submitModalMessages.header}</MessageOrText>
      </DialogTitle>
      <DialogContent centered>
        <span>
          <InheritColourIcon icon={glyphs.paperPlane} size="3x" />
          <InheritColourIcon icon={glyphs.exclamationCircleSolid} />
        </span>
        <Heading2 text={submitModalMessages.contentHeader} />
        {(!canResubmit || singlePageSubmit) && (
          <BodyText text={submitModalMessages.submitWarning} />
        )}
        {!canResubmit && !singlePageSubmit && (
          <BodyText
            text={{
              ...submitModalMessages.reviewInstructions,
              values: {
                goToReviewPage: (
                  <LinkButton onClick={() => goToReview?.(onReviewPage)}>
                    <MessageOrText>
                      {submitModalMessages[onReviewPage ? 'goBackToReview' : 'goToReview']}
                    </MessageOrText>
                  </LinkButton>
                ),
              },
            }}
          />
        )}
      </DialogContent>
      <DialogActions>
        <Button.Secondary text={submitModalMessages.cancelText} onClick={onHide} />
        <Button.Primary
          text={submitModalMessages.submitText}
          disabled={autoSaveLoading}
          onClick={onSubmit}
        />
      </DialogActions>
    </Dialog>
  );
}
