import type { Dispatch } from 'redux';
import { cancelReminderNotifications, setNotificationSettings } from '@/state';

export async function cancelSymptomTrackerReminder(dispatch: Dispatch): Promise<void> {
  await cancelReminderNotifications();
  dispatch(
    setNotificationSettings({
      symptomTracker: false,
      symptomTrackerTime: null,
      firstReminderTimestamp: null,
    }),
  );
}
