/*
 * Holds the dialog texts for push notifications; `received` replaces a missing title in the alert.
 */
import { defineMessages } from 'react-intl';

export const notificationMessages = defineMessages({
  received: { id: 'omv.common.notificationReceived', defaultMessage: 'Notification received' },
  open: { id: 'omv.common.openNotification', defaultMessage: 'Open' },
});
