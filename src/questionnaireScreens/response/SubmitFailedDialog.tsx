/*
 * Tells the person that submitting failed and offers another try. Closing it stores the error that
 * was shown instead of an open flag, while trying again leaves that state alone.
 */
import { useId, useState } from 'react';
import {
  appCommonMessages,
  BodyText,
  Button,
  Dialog,
  DialogActions,
  DialogContent,
  DialogTitle,
  MessageOrText,
} from '@/ui';
import { responseMessages } from './responseMessages';

type Props = { error: Error; retry: () => void };

/** Opens for each new error. */
export function SubmitFailedDialog({ error, retry }: Props) {
  const titleId = useId();
  // Compared by identity: once closed for error A, the dialog stays shut while A is passed in, and
  // a new error object opens it even if its message is the same.
  const [dismissedError, dismiss] = useState<Error>();
  const close = () => dismiss(error);
  return (
    <Dialog open={error !== dismissedError} onClose={close} aria-labelledby={titleId}>
      <DialogTitle id={titleId}>
        <MessageOrText>{responseMessages.submitFailed}</MessageOrText>
      </DialogTitle>
      <DialogContent>
        <BodyText text={responseMessages.answersKept} />
      </DialogContent>
      <DialogActions>
        <Button.Secondary text={appCommonMessages.close} onClick={close} />
        <Button.Primary text={appCommonMessages.tryAgain} onClick={retry} />
      </DialogActions>
    </Dialog>
  );
}
