/*
 * Shows an alert whose text ends in a dismiss link, and keeps the dismissal in the component's own
 * state, so an alert that mounts anew starts open.
 */
import Collapse from '@mui/material/Collapse';
import { type ComponentProps, useState } from 'react';
import { Alert, LinkButton, MessageOrText } from '@/ui';
import { dismissMessage } from './formBuilderMessages';

type Props = Omit<ComponentProps<typeof Alert>, 'ref'> & {
  /** False keeps the alert in place. */
  closeable?: boolean;
};

export function DismissibleAlert({ closeable = true, message, ...alert }: Props) {
  // The link sets this to false and nothing sets it back, so new props alone do not reopen a
  // dismissed alert.
  const [isOpen, setIsOpen] = useState(true);
  return (
    <Collapse in={isOpen} unmountOnExit>
      <Alert
        {...alert}
        message={
          <>
            <MessageOrText>{message}</MessageOrText>{' '}
            {closeable && (
              <LinkButton onClick={() => setIsOpen(false)}>
                <MessageOrText>{dismissMessage}</MessageOrText>
              </LinkButton>
            )}
          </>
        }
      />
    </Collapse>
  );
}
