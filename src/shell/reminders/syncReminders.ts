import { DateTime } from 'luxon';
import { nativeBridge } from '@/core/native';
import { type AppStore, isSliceUnread } from '@/core/store';
import {
  cancelReminderNotifications,
  clearAppStartedFromClose,
  NotificationPermission,
  reminderIds,
  selectAppStartedFromClose,
  selectNotificationSettings,
  setNotificationSettings,
} from '@/state';
import { inTurn } from './inTurn';
import { type ReminderTexts, replaceReminders } from './scheduleSymptomTrackerReminder';

/**
 * Makes the stored permission and the scheduled reminders agree with the device's settings and the
 * user's choice. The choice itself stays, so the reminders return together with the permission.
 */
export function syncReminders(store: AppStore, texts: ReminderTexts): Promise<void> {
  return inTurn(async (hasSignedOut) => {
    // The stored choice is unknown, so the reminders must stay as they are.
    if (isSliceUnread('omv')) return;
    await refreshPermission(store);
    const isScheduled = await hasPendingReminder();

    const { getState, dispatch } = store;
    const { permission, symptomTracker, symptomTrackerTime } = selectNotificationSettings(
      getState(),
    );
    const isOn = permission === NotificationPermission.Granted && symptomTracker;
    if (!isOn || !symptomTrackerTime) {
      if (isScheduled) await cancelReminderNotifications();
    } else if (!isScheduled || needsRenewal(store)) {
      const time = DateTime.now().set(symptomTrackerTime);
      await replaceReminders(time, dispatch, texts, hasSignedOut);
      dispatch(clearAppStartedFromClose());
    }
  });
}

async function refreshPermission({ getState, dispatch }: AppStore): Promise<void> {
  const { permission } = selectNotificationSettings(getState());
  // Before the app's first request, nothing is switched on.
  if (permission === NotificationPermission.NotSet) return;
  const { granted } = await nativeBridge.getPlugin('LocalNotifications').checkPermission();
  const current = granted ? NotificationPermission.Granted : NotificationPermission.Denied;
  if (current !== permission) dispatch(setNotificationSettings({ permission: current }));
}

async function hasPendingReminder(): Promise<boolean> {
  const { notifications } = await nativeBridge.getPlugin('LocalNotifications').getPending();
  return notifications.some(({ id }) => reminderIds.some((reminderId) => reminderId === id));
}

/**
 * Android cannot repeat a notification, so seven are scheduled. They are renewed after a cold start,
 * and once the first of them has been shown.
 */
function needsRenewal({ getState }: AppStore): boolean {
  if (nativeBridge.platform !== 'android') return false;
  const { firstReminderTimestamp } = selectNotificationSettings(getState());
  const isAhead = DateTime.fromISO(firstReminderTimestamp ?? '') > DateTime.now().endOf('minute');
  return !isAhead || selectAppStartedFromClose(getState());
}
