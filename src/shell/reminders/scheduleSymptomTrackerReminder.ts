import { DateTime } from 'luxon';
import type { Dispatch } from 'redux';
import { nativeBridge } from '@/core/native';
import { reminderIds, setNotificationSettings } from '@/state';
import { inTurn } from './inTurn';

export type ReminderTexts = { title: string; body: string };

/** Schedules a daily reminder at the time of day of `time`, in place of the previous one. */
export async function scheduleSymptomTrackerReminder(
  time: DateTime,
  dispatch: Dispatch,
  texts: ReminderTexts,
): Promise<void> {
  if (!nativeBridge.isNative) {
    throw new Error(
      'Attempting to use LocalNotifications on non-native application is not permitted.',
    );
  }
  await inTurn((hasSignedOut) => replaceReminders(time, dispatch, texts, hasSignedOut));
}

/** For changes that run `inTurn` already. */
export async function replaceReminders(
  time: DateTime,
  dispatch: Dispatch,
  { title, body }: ReminderTexts,
  hasSignedOut: () => boolean,
): Promise<void> {
  const first = firstReminder(time);
  const notifications = planReminders(nativeBridge.platform, first).map((reminder) => ({
    ...reminder,
    title,
    body,
    extra: { url: '/selfcheck?jumpToTracker' },
  }));
  await nativeBridge.getPlugin('LocalNotifications').schedule({ notifications });
  // The sign-out has reset the settings, and cancels the reminder next.
  if (hasSignedOut()) return;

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
    // `syncReminders` renews them.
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
