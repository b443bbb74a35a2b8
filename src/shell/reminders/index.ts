export { cancelAllReminders } from './cancelReminders';
export { cancelSymptomTrackerReminder } from './cancelSymptomTrackerReminder';
export {
  cancelForResourceUri,
  scheduleForResource,
  scheduleNotificationsOnLogin,
  scheduleSnooze,
} from './notificationActions';
export {
  registerPushNotifications,
  requestPushPermission,
  unregisterPushNotifications,
} from './pushNotifications';
export { ReminderTimePicker } from './ReminderTimePicker';
export { reminderSagas } from './reminderSagas';
export {
  type ReminderTexts,
  scheduleSymptomTrackerReminder,
} from './scheduleSymptomTrackerReminder';
export { showNotificationDialog } from './showNotificationDialog';
