/*
 * Asks for an e-mail address and requests a password reset for it. A single `status` drives the
 * form: a submit that fails validation reveals the field's errors, a running request disables the
 * button, and a failed request shows an alert. After a success the parent takes over through
 * `onSent`.
 */
import { styled } from '@mui/material/styles';
import { useState } from 'react';
import { LocalForm } from '@/core/forms';
import { changePassword } from '@/core/identity';
import { Alert } from '@/ui';
import { appLogger } from '@/vocabulary';
import { revealFailure } from '../widgets';
import { EmailInput } from './AccountInput';
import { loginPageMessages } from './loginPageMessages';
import { resetPasswordMessages } from './resetPasswordMessages';
import { SubmitButton } from './SubmitButton';
import { signInFailureMessages } from './signInFailureMessages';

const Fields = styled('div')(({ theme }) => ({
  display: 'grid',
  gap: theme.spacing(2),
  maxWidth: '24rem',
  marginInline: 'auto',
}));

export function ResetPasswordForm({ email = '', onSent }: { email?: string; onSent: () => void }) {
  const [status, setStatus] = useState<'ready' | 'invalid' | 'loading' | 'failed'>('ready');

  // `loading` is not reset after a success, so the button stays disabled until the parent replaces
  // the form in `onSent`.
  async function send(values: unknown): Promise<void> {
    setStatus('loading');
    try {
      // The form hands over its values untyped; the cast relies on `initialValue` and the input's
      // `.email` path using the same key.
      await changePassword((values as { email: string }).email);
      onSent();
    } catch (error) {
      appLogger.error(error, 'Reset password failed');
      setStatus('failed');
    }
  }

  return (
    <LocalForm
      name="resetPassword"
      initialValue={{ email }}
      onSubmit={send}
      onSubmitFailed={() => setStatus('invalid')}
    >
      <Fields>
        <EmailInput
          model=".email"
          label={loginPageMessages.email}
          required
          autoFocus
          showValidation={status === 'invalid'}
        />
        {status === 'failed' && (
          <Alert
            ref={revealFailure}
            tabIndex={-1}
            severity="error"
            message={signInFailureMessages.unavailable}
          />
        )}
        <SubmitButton text={resetPasswordMessages.send} loading={status === 'loading'} />
      </Fields>
    </LocalForm>
  );
}
