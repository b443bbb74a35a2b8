/*
 * Holds the texts of the reminder offer and of the two snackbars that explain why no reminder was
 * set.
 */
import { defineMessages } from 'react-intl';

/**
 * `refused` is for a permission answer other than granted, `failed` for an exception while asking
 * or scheduling. The `title` serves twice, as the title of the screen and as its heading.
 */
export const trackerReminderMessages = defineMessages({
  title: {
    id: 'omv.containers.tracker.reminder.title',
    defaultMessage: 'Continue reporting daily',
  },
  description: {
    id: 'omv.containers.tracker.reminder.description',
    defaultMessage: 'Set a daily notification to remind yourself to report your symptoms.',
  },
  description2: {
    id: 'omv.containers.tracker.reminder.description2',
    defaultMessage: 'You can update your preferences at any time in your settings.',
  },
  setReminder: {
    id: 'omv.containers.tracker.reminder.setReminder',
    defaultMessage: 'Set Reminder',
  },
  refused: {
    id: 'omv.containers.tracker.reminder.refused',
    defaultMessage: 'No reminder was set, because notifications are not allowed.',
  },
  failed: {
    id: 'omv.containers.tracker.reminder.failed',
    defaultMessage: 'No reminder was set. Reminders are not available on this device right now.',
  },
});
