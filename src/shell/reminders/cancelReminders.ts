import { nativeBridge } from '@/core/native';
import { storedReminderIds } from './storedReminderIds';

async function cancel(ids: readonly (string | number)[]): Promise<void> {
  if (ids.length === 0) return;
  const notifications = ids.map((id) => ({ id: String(id) }));
  await nativeBridge.getPlugin('LocalNotifications').cancel({ notifications });
}

export async function cancelResourceReminders({
  resourceUri,
}: {
  resourceUri: string;
}): Promise<void> {
  if (!nativeBridge.isNative) return;
  const ids = await storedReminderIds.read(resourceUri);
  if (ids.length === 0) return;
  await cancel(ids);
  await storedReminderIds.remove(resourceUri);
}

/** Cancels all pending notifications, because they name people and medicines. */
export async function cancelAllReminders(): Promise<void> {
  if (!nativeBridge.isNative) return;
  const { notifications } = await nativeBridge.getPlugin('LocalNotifications').getPending();
  await cancel(notifications.map(({ id }) => id));
  await storedReminderIds.removeAll();
}
