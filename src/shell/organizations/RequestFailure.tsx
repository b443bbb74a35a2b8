import { styled } from '@mui/material/styles';
import type { MessageDescriptor } from 'react-intl';
import { Alert } from '@/ui';
import { settingsMessages } from '../settingsMessages';
import { organizationScreenMessages } from './organizationScreenMessages';

const messagesByStatus: Partial<Record<number, MessageDescriptor>> = {
  401: organizationScreenMessages.signInNeeded,
  409: settingsMessages.registrationCodeInUseError,
};

const SpacedAlert = styled(Alert)(({ theme }) => ({ marginBottom: theme.spacing(2) }));

// Scrolls to the alert, because the pressed button may be far below. Also focuses the alert if the
// button lost the focus when it was disabled during the request.
function reveal(alert: HTMLElement | null): void {
  if (!document.activeElement?.matches('input, button:enabled')) alert?.focus();
  alert?.scrollIntoView({ block: 'center' });
}

/** An alert that says why a registration request failed. */
export function RequestFailure({ error }: { error: unknown }) {
  const { status = 0 } = error as { status?: number };
  const message = messagesByStatus[status] ?? organizationScreenMessages.requestFailed;
  return <SpacedAlert ref={reveal} tabIndex={-1} severity="error" message={message} />;
}
