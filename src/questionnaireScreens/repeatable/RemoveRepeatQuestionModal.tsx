/*
 * Renders a confirmation dialog that is open for as long as it is mounted, so the parent shows or
 * hides it by rendering it or not. Cancel and the close handlers of the dialog and its title share
 * one callback, which changes no answer; the Remove button also runs the removal.
 */
import { useId } from 'react';
import {
  appCommonMessages,
  BodyText,
  Button,
  Dialog,
  DialogActions,
  DialogContent,
  DialogTitle,
  Heading2,
  MessageOrText,
} from '@/ui';
import { repeatableMessages } from './repeatableMessages';

type Props = { handleHide: () => void; confirmRemove: () => void };

/** Asks for confirmation before removing an answer that was already reported to the care team. */
export function RemoveRepeatQuestionModal({ handleHide, confirmRemove }: Props) {
  const titleId = useId();
  return (
    <Dialog open onClose={handleHide} aria-labelledby={titleId}>
      <DialogTitle id={titleId} onClose={handleHide}>
        <MessageOrText>{repeatableMessages.removeInformationTitle}</MessageOrText>
      </DialogTitle>
      <DialogContent>
        <Heading2 text={repeatableMessages.confirmRemovalHeader} />
        <BodyText text={repeatableMessages.confirmRemovalDescription} />
      </DialogContent>
      <DialogActions>
        <Button.Secondary text={appCommonMessages.cancel} onClick={handleHide} />
        <Button.Primary
          text={appCommonMessages.remove}
          onClick={() => {
            // Hiding first does not lose the entry: the caller's `confirmRemove` holds it from the
            // render that drew this button, not from the state that hiding clears.
            handleHide();
            confirmRemove();
          }}
        />
      </DialogActions>
    </Dialog>
  );
}
