import { nativeBridge } from '@/core/native';

/** Fixed notification ids of the daily reminders, so that new reminders replace the old ones. */
export const reminderIds = [100, 101, 102, 103, 104, 105, 106] as const;

/** Cancels by fixed ids, because reminders may be pending that the settings no longer contain. */
export async function cancelReminderNotifications(): Promise<void> {
  if (!nativeBridge.isNative) return;
  await nativeBridge.getPlugin('LocalNotifications').cancel({
    notifications: reminderIds.map((id) => ({ id: String(id) })),
  });
}
