import Collapse from '@mui/material/Collapse';
import { styled } from '@mui/material/styles';
import { type ComponentProps, useRef, useState } from 'react';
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

const Place = styled('div')({ outline: 'none' });

type Props = Omit<ComponentProps<typeof Alert>, 'ref' | 'action'> & {
  /** Set to false for an alert that the user cannot dismiss. */
  closeable?: boolean;
};

/** An alert that stays hidden after it was dismissed, until the component is mounted again. */
export function DismissibleAlert({ closeable = true, className, ...alert }: Props) {
  const [isOpen, setIsOpen] = useState(true);
  const place = useRef<HTMLDivElement>(null);
  const close = () => {
    // The focused button disappears. From here, Tab continues after the alert.
    place.current?.focus({ preventScroll: true });
    setIsOpen(false);
  };
  const dismiss = closeable && (
    <DismissButton color="inherit" onClick={close}>
      {messages.dismiss}
    </DismissButton>
  );
  return (
    <Place ref={place} tabIndex={-1} className={className}>
      <Collapse in={isOpen} unmountOnExit>
        <Alert {...alert} action={dismiss} />
      </Collapse>
    </Place>
  );
}
