import { DateTime } from 'luxon';
import type { Dispatch } from 'redux';
import { nativeBridge } from '@/core/native';
import { reminderIds, setNotificationSettings } from '@/state';

export type ReminderTexts = { title: string; body: string };

/** Schedules a daily reminder at the time of day of `time`, in place of the previous one. */
export async function scheduleSymptomTrackerReminder(
  time: DateTime,
  dispatch: Dispatch,
  { title, body }: ReminderTexts,
): Promise<void> {
  if (!nativeBridge.isNative) {
    throw new Error(
      'Attempting to use LocalNotifications on non-native application is not permitted.',
    );
  }

  const first = firstReminder(time);
  const notifications = planReminders(nativeBridge.platform, first).map((reminder) => ({
    ...reminder,
    title,
    body,
    extra: { url: '/selfcheck?jumpToTracker' },
  }));
  await nativeBridge.getPlugin('LocalNotifications').schedule({ notifications });

  dispatch(
    setNotificationSettings({
      symptomTracker: true,
      symptomTrackerTime: { hour: time.hour, minute: time.minute },
      firstReminderTimestamp: first.toUTC().toISO(),
      skipSymptomTrackerReminder: true,
    }),
  );
}

/** Returns `time` to the minute, or the same time tomorrow if that minute has already begun. */
function firstReminder(time: DateTime): DateTime {
  const minute = time.startOf('minute');
  return minute > DateTime.now().startOf('minute') ? minute : minute.plus({ days: 1 });
}

function planReminders(platform: string, first: DateTime) {
  switch (platform) {
    case 'ios':
      return [{ id: reminderIds[0], schedule: { on: { hour: first.hour, minute: first.minute } } }];
    // Android cannot repeat a notification, so seven are scheduled, one for each of the next days.
    // `ReminderMaintenance` renews them.
    case 'android':
      return reminderIds.map((id, day) => ({
        id,
        schedule: { at: first.plus({ days: day }).toJSDate() },
      }));
    default:
      throw new Error(
        `Unrecognized device platform: ${platform}. Expected one of [ios|android] for symptom tracker reminders.`,
      );
  }
}
