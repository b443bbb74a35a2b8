/*
 * Turns the error of a failed request into an alert, whose text depends on the HTTP status.
 */
import { styled } from '@mui/material/styles';
import type { MessageDescriptor } from 'react-intl';
import { Alert } from '@/ui';
import { settingsMessages } from '../settingsMessages';
import { revealFailure } from '../widgets';
import { organizationScreenMessages } from './organizationScreenMessages';

const messagesByStatus: Partial<Record<number, MessageDescriptor>> = {
  401: organizationScreenMessages.signInNeeded,
  409: settingsMessages.registrationCodeInUseError,
};

const SpacedAlert = styled(Alert)(({ theme }) => ({ marginBottom: theme.spacing(2) }));

/** An alert that says why a registration request failed. */
export function RequestFailure({ error }: { error: unknown }) {
  // An error without a status, such as a lost connection, counts as 0. The table has no entry for
  // it, so the general message appears.
  const { status = 0 } = error as { status?: number };
  const message = messagesByStatus[status] ?? organizationScreenMessages.requestFailed;
  // `tabIndex` -1 lets a script focus the alert without adding it to the Tab order.
  return <SpacedAlert ref={revealFailure} tabIndex={-1} severity="error" message={message} />;
}
