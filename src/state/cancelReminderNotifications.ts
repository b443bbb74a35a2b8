import { nativeBridge } from '@/core/native';

/** The daily reminders always take these ids, so that a new set replaces the one before it. */
export const reminderIds = [100, 101, 102, 103, 104, 105, 106] as const;

/** Also for reminders that the settings no longer know: the device would go on reminding for ever. */
export async function cancelReminderNotifications(): Promise<void> {
  if (!nativeBridge.isNative) return;
  await nativeBridge.getPlugin('LocalNotifications').cancel({
    notifications: reminderIds.map((id) => ({ id: String(id) })),
  });
}
