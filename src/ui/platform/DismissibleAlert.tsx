import Collapse from '@mui/material/Collapse';
import { styled } from '@mui/material/styles';
import { type ComponentProps, useState } from 'react';
import { defineMessages } from 'react-intl';
import { LinkableButton } from '../buttons/LinkableButton';
import { Alert } from '../text/Alert';

const messages = defineMessages({
  dismiss: { id: 'components.zizadavev.common.dismiss', defaultMessage: 'Dismiss' },
});

const DismissButton = styled(LinkableButton)({
  flexShrink: 0,
  alignSelf: 'flex-end',
  marginInlineStart: 'auto',
  textTransform: 'uppercase',
});

type Props = Omit<ComponentProps<typeof Alert>, 'ref' | 'action'> & {
  /** Set to false for an alert that the user cannot dismiss. */
  closeable?: boolean;
};

/** An alert that stays hidden after it was dismissed, until the component is mounted again. */
export function DismissibleAlert({ closeable = true, className, ...alert }: Props) {
  const [isOpen, setIsOpen] = useState(true);
  const dismiss = closeable && (
    <DismissButton color="inherit" onClick={() => setIsOpen(false)}>
      {messages.dismiss}
    </DismissButton>
  );
  return (
    <Collapse in={isOpen} unmountOnExit className={className}>
      <Alert {...alert} action={dismiss} />
    </Collapse>
  );
}
