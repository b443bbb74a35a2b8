import Collapse from '@mui/material/Collapse';
import { styled } from '@mui/material/styles';
import { type ComponentProps, useState } from 'react';
import { defineMessages, FormattedMessage } from 'react-intl';
import { LinkButton } from '../buttons/LinkButton';
import { Alert } from '../text/Alert';

const messages = defineMessages({
  dismiss: { id: 'components.zizadavev.common.dismiss', defaultMessage: 'Dismiss' },
});

const DismissButton = styled(LinkButton)(({ theme }) => ({
  ...theme.typography.button,
  alignSelf: 'flex-end',
  marginInlineStart: 'auto',
  color: 'inherit',
  textTransform: 'uppercase',
}));

type Props = Omit<ComponentProps<typeof Alert>, 'ref' | 'action'> & {
  /** False keeps the alert in place. */
  closeable?: boolean;
};

/** Once dismissed, it stays hidden until it is mounted again. */
export function DismissibleAlert({ closeable = true, className, ...alert }: Props) {
  const [isOpen, setIsOpen] = useState(true);
  const dismiss = closeable && (
    <DismissButton onClick={() => setIsOpen(false)}>
      <FormattedMessage {...messages.dismiss} />
    </DismissButton>
  );
  return (
    <Collapse in={isOpen} unmountOnExit className={className}>
      <Alert {...alert} action={dismiss} />
    </Collapse>
  );
}
