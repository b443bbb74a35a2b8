import { DateTime } from 'luxon';
import type { Dispatch } from 'redux';
import { nativeBridge } from '@/core/native';
import { reminderIds, setNotificationSettings } from '@/state';

export type ReminderTexts = { title: string; body: string };

/** Reminds daily at the time of day of `time`; a new set takes the place of the one before it. */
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

/** A reminder for the minute that has begun would never show. */
function firstReminder(time: DateTime): DateTime {
  const minute = time.startOf('minute');
  return minute > DateTime.now().startOf('minute') ? minute : minute.plus({ days: 1 });
}

function planReminders(platform: string, first: DateTime) {
  switch (platform) {
    case 'ios':
      return [{ id: reminderIds[0], schedule: { on: { hour: first.hour, minute: first.minute } } }];
    // Android repeats nothing by itself: a week of reminders, renewed while the app is used.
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
