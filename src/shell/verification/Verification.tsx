/*
 * Asks the user to verify an e-mail address while `useEmailVerification` sends the message and
 * polls for the result. The component adds the manual actions: sending again, entering another
 * address and, if allowed, skipping. Both kinds of manual send go through the hook's
 * `sendEmailVerification`, and each success restarts the polling there. A timeout reported by the
 * hook replaces everything else on the screen.
 */
import { styled } from '@mui/material/styles';
import { useSnackbar } from 'notistack';
import { useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { LocalForm } from '@/core/forms';
import {
  Alert,
  appCommonMessages,
  BsStyleButton,
  ButtonGroup,
  glyphs,
  InheritColourIcon,
  SectionTitle,
} from '@/ui';
import { EmailInput, SubmitButton } from '../signIn';
import { useEmailVerification, type VerificationRequest } from './useEmailVerification';
import { verificationMessages as messages } from './verificationMessages';

const Stack = styled('div')(({ theme }) => ({
  display: 'grid',
  gap: theme.spacing(2),
  textAlign: 'center',
  overflowWrap: 'anywhere',
  '& > p': { margin: 0 },
  '& > svg': { justifySelf: 'center', color: theme['icon-default-yellow-colour'] },
}));

const longestAddress = 40;

function shorten(email: string): string {
  // Without an `@` the index is -1, and the address is shown unshortened.
  const at = email.indexOf('@');
  return email.length > longestAddress && at >= 0
    ? `${email.slice(0, 10)}...${email.slice(at)}`
    : email;
}

type Props = VerificationRequest & { isOptional?: boolean; onSkip?: () => void };

/**
 * The rest object `request` goes to the hook, so `isOptional` and `onSkip` affect only what is
 * displayed here.
 */
export function Verification({ isOptional, onSkip, ...request }: Props) {
  const { formatMessage } = useIntl();
  const { enqueueSnackbar } = useSnackbar();
  const { sendEmailVerification, isSending, hasAutomaticSendFailed, timedOut } =
    useEmailVerification(request);
  const [newEmail, setNewEmail] = useState('');
  const [showReEnter, setShowReEnter] = useState(false);
  // The address entered last wins over the one in the profile, both on the screen and for sending
  // again.
  const email = newEmail || request.userEmail;

  // The state changes only after a successful send. After a failure the form stays open and the
  // previous address stays in use.
  async function handleSubmit(address: string): Promise<void> {
    try {
      await sendEmailVerification(address);
      setNewEmail(address);
      setShowReEnter(false);
    } catch {
      enqueueSnackbar(formatMessage(messages.sendFailed), { variant: 'error' });
    }
  }

  async function handleResend(): Promise<void> {
    try {
      // Passing the address explicitly bypasses the daily limit, which the hook applies only to
      // calls without one.
      await sendEmailVerification(email);
      enqueueSnackbar(formatMessage(messages.sent), { variant: 'success' });
    } catch {
      enqueueSnackbar(formatMessage(messages.resendFailed), { variant: 'error' });
    }
  }

  // Checked first, so that a timeout also replaces an open form for a new address.
  if (timedOut) return <TimedOut />;
  if (showReEnter) {
    return (
      <ReEnterForm
        isSending={isSending}
        onSubmit={handleSubmit}
        onCancel={() => setShowReEnter(false)}
      />
    );
  }
  return (
    <Stack>
      <SectionTitle title={messages.prompt} extraMargin={false}>
        <strong>{shorten(email)}</strong>
      </SectionTitle>
      <InheritColourIcon icon={glyphs.envelope} size="7x" />
      {hasAutomaticSendFailed ? (
        <Alert severity="error" message={messages.sendFailed} />
      ) : (
        <FormattedMessage {...messages.checkInbox} tagName="p" />
      )}
      <ButtonGroup>
        <BsStyleButton onClick={() => setShowReEnter(true)}>
          <FormattedMessage {...messages.reEnter} />
        </BsStyleButton>
        <BsStyleButton bsStyle={isOptional ? 'default' : 'primary'} onClick={handleResend}>
          <FormattedMessage {...messages.resend} />
        </BsStyleButton>
        {isOptional && (
          <BsStyleButton bsStyle="primary" onClick={onSkip}>
            <FormattedMessage {...messages.skip} />
          </BsStyleButton>
        )}
      </ButtonGroup>
    </Stack>
  );
}

/**
 * Reloading is the way out because the hook never resets `timedOut`. After the reload it polls
 * again, even if the daily limit holds back a new automatic e-mail.
 */
const TimedOut = () => (
  <Stack role="alert">
    <SectionTitle title={messages.timedOut} />
    <ButtonGroup>
      <BsStyleButton bsStyle="primary" onClick={() => window.location.reload()}>
        <FormattedMessage {...messages.refresh} />
      </BsStyleButton>
    </ButtonGroup>
  </Stack>
);

type ReEnterProps = {
  isSending: boolean;
  /**
   * The returned promise of `handleSubmit` is not awaited here, which works because that function
   * catches its own failures.
   */
  onSubmit: (email: string) => void;
  onCancel: () => void;
};

function ReEnterForm({ isSending, onSubmit, onCancel }: ReEnterProps) {
  // Turns true at the first rejected submission, so the empty field shows no error before the user
  // has tried to submit.
  const [submitted, setSubmitted] = useState(false);
  return (
    <LocalForm
      name="reEnterEmail"
      initialValue={{ email: '' }}
      onSubmit={(values) => onSubmit((values as { email: string }).email)}
      onSubmitFailed={() => setSubmitted(true)}
    >
      <Stack>
        <EmailInput
          model=".email"
          label={messages.newEmail}
          required
          autoFocus
          showValidation={submitted}
          errorMessages={{ required: messages.enterEmail, email: messages.enterEmail }}
        />
        <ButtonGroup>
          <BsStyleButton onClick={onCancel}>
            <FormattedMessage {...appCommonMessages.cancel} />
          </BsStyleButton>
          <SubmitButton text={appCommonMessages.submit} loading={isSending} />
        </ButtonGroup>
      </Stack>
    </LocalForm>
  );
}
