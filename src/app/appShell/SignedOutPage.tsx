import { styled } from '@mui/material/styles';
import { BodyText, Heading1 } from '@/ui';
import { signedOutMessages } from './appShellMessages';

const Column = styled('main')(({ theme }) => ({
  display: 'grid',
  placeContent: 'center',
  gap: theme.spacing(2),
  minHeight: '100vh',
  padding: theme.spacing(3),
  textAlign: 'center',
  outline: 0,
}));

const focus = (page: HTMLElement | null) => page?.focus();

/** Replaces all screens while an offline sign-out waits until the device is online again. */
export function SignedOutPage() {
  return (
    <Column ref={focus} tabIndex={-1}>
      <Heading1 text={signedOutMessages.title} />
      <BodyText text={signedOutMessages.description} />
    </Column>
  );
}
