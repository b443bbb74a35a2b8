/*
 * Texts for an empty notification list and for the hidden mark of an unread item.
 */
import { defineMessages } from 'react-intl';

export const notificationCentreMessages = defineMessages({
  emptyStateText: {
    id: 'omv.containers.notifications.emptyStateText',
    defaultMessage: 'You have no available notifications. Check back later.',
  },
  unread: { id: 'omv.containers.notifications.unread', defaultMessage: 'Unread' },
});
