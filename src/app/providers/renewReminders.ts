/*
 * Reads the reminder settings and the cold-start flag from the store, and schedules nothing unless
 * both a first reminder and a time of day are set.
 */
import { DateTime } from 'luxon';
import type { AppStore } from '@/core/store';
import { type ReminderTexts, scheduleSymptomTrackerReminder } from '@/shell/reminders';
import {
  clearAppStartedFromClose,
  selectAppStartedFromClose,
  selectNotificationSettings,
} from '@/state';
import { appLogger } from '@/vocabulary';

/** Schedules new reminders after a cold start, or once the first scheduled one has been shown. */
export function renewReminders({ getState, dispatch }: AppStore, texts: ReminderTexts): void {
  const { firstReminderTimestamp, symptomTrackerTime } = selectNotificationSettings(getState());
  const isColdStart = selectAppStartedFromClose(getState());
  if (!firstReminderTimestamp || !symptomTrackerTime) return;

  const now = DateTime.now();
  // At 09:00:30 the limit is 09:00:59.999, so a reminder for 09:00:00 is due and one for 09:01:00
  // is not.
  const isDue = DateTime.fromISO(firstReminderTimestamp) <= now.endOf('minute');
  if (!isColdStart && !isDue) return;

  scheduleSymptomTrackerReminder(now.set(symptomTrackerTime), dispatch, texts).catch((error) =>
    appLogger.warn(error, '[Reminder Maintenance] Error setting symptom tracker reminder'),
  );
  // Later calls in the same run then depend on `isDue` alone.
  if (isColdStart) dispatch(clearAppStartedFromClose());
}
