/*
 * Supplies the accessible names of the alerts section and its icon-only hide buttons.
 */
import { defineMessages } from 'react-intl';

export const alertsMessages = defineMessages({
  alerts: { id: 'app.components.alertsBanner.alerts', defaultMessage: 'Alerts' },
  hide: { id: 'app.components.alertsBanner.hide', defaultMessage: 'Hide this alert' },
});
