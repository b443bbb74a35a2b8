/*
 * Cancels the reminder notifications and then resets the symptom tracker's settings within one
 * `inTurn` call; if cancelling fails, the settings stay unchanged.
 */
import type { Dispatch } from 'redux';
import { cancelReminderNotifications, setNotificationSettings } from '@/state';
import { inTurn } from './inTurn';

export async function cancelSymptomTrackerReminder(dispatch: Dispatch): Promise<void> {
  await inTurn(async () => {
    await cancelReminderNotifications();
    dispatch(
      setNotificationSettings({
        symptomTracker: false,
        symptomTrackerTime: null,
        firstReminderTimestamp: null,
      }),
    );
  });
}
