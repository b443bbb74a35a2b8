/*
 * Fills the window with a centred notice that the page is not available, and a button that
 * dispatches `goBack` to leave it.
 */
import { styled } from '@mui/material/styles';
import { defineMessages } from 'react-intl';
import { goBack, useAppDispatch } from '@/core/store';
import { Button, Container, Heading1 } from '@/ui';
import { commonMessages } from '@/vocabulary';

const messages = defineMessages({
  notAvailable: {
    id: 'omv.components.missingScreen.notAvailable',
    defaultMessage: 'This page is not available yet.',
  },
});

/**
 * `minHeight` gives the column spare height to share out; without it the box would be as tall as
 * its content, and `justifyContent` could not centre anything.
 */
const Column = styled(Container.Basic)({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  justifyContent: 'center',
  minHeight: '100vh',
  textAlign: 'center',
});

/** Stands where the route table has no screen so far. */
export default function MissingScreen() {
  const dispatch = useAppDispatch();
  return (
    <Column>
      <Heading1 text={messages.notAvailable} />
      <Button.Primary text={commonMessages.back} onClick={() => dispatch(goBack())} />
    </Column>
  );
}
