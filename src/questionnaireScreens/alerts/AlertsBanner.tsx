/*
 * Shows the published alerts that were not hidden on this device, each with a button to hide it.
 * `useAlerts` supplies the current list and `useHiddenAlerts` the ids to leave out. Hiding first
 * moves the focus, then stores the id, and the new state renders the list without that alert.
 */
import IconButton from '@mui/material/IconButton';
import { styled } from '@mui/material/styles';
import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { Alert, glyphs, InheritColourIcon } from '@/ui';
import { alertsMessages } from './alertsMessages';
import { type PublishedAlert, useAlerts } from './useAlerts';
import { useHiddenAlerts } from './useHiddenAlerts';

const Container = styled('section')(({ theme }) => ({
  display: 'grid',
  gap: theme.spacing(1),
  marginBottom: theme.spacing(2),
  overflowWrap: 'anywhere',
  '&.full-width': { padding: theme.spacing(2, 2, 0) },
}));

/**
 * No outline, because only a script focuses this element, as a starting point for Tab.
 */
const FocusTarget = styled('div')({ outline: 'none' });

const HideButton = styled(IconButton)(({ theme }) => ({
  alignSelf: 'flex-start',
  margin: theme.spacing(-1.5, -1),
  marginInlineStart: 'auto',
}));

const severities = ['error', 'warning', 'success', 'info'] as const;

/** Set `sideNav` in the column beside the page menu, because that column has its own padding. */
export function AlertsBanner({ sideNav }: { sideNav?: boolean }) {
  const { formatMessage } = useIntl();
  const { hiddenIds, hide } = useHiddenAlerts();
  // Ids decide alone, so a hidden alert stays hidden even if its message changes.
  const alerts = useAlerts().filter(({ id }) => !hiddenIds.includes(id));
  const start = useRef<HTMLDivElement>(null);

  function hideAlert(id: PublishedAlert['id']): void {
    // Hiding an alert removes its focused button. Focus the element before the alerts instead, so
    // that Tab continues with the next alert or the page.
    start.current?.focus({ preventScroll: true });
    hide(id);
  }

  // The focus target is outside the condition, so it keeps the focus after the last alert is
  // hidden.
  return (
    <>
      <FocusTarget ref={start} tabIndex={-1} />
      {alerts.length > 0 && (
        <Container
          aria-label={formatMessage(alertsMessages.alerts)}
          className={sideNav ? undefined : 'full-width'}
        >
          {alerts.map((alert) => (
            <AlertItem key={alert.id} {...alert} hide={() => hideAlert(alert.id)} />
          ))}
        </Container>
      )}
    </>
  );
}

function AlertItem({ message, type, hide }: PublishedAlert & { hide: () => void }) {
  const { formatMessage } = useIntl();
  // `type` comes unchecked from the server. A value outside `severities`, such as 'critical', or a
  // missing one gives 'info' and therefore the role 'note'.
  const severity = severities.find((known) => known === type) ?? 'info';
  const isUrgent = severity === 'error' || severity === 'warning';
  return (
    <Alert
      role={isUrgent ? 'alert' : 'note'}
      severity={severity}
      message={message}
      action={
        <HideButton color="inherit" aria-label={formatMessage(alertsMessages.hide)} onClick={hide}>
          <InheritColourIcon icon={glyphs.times} />
        </HideButton>
      }
    />
  );
}
