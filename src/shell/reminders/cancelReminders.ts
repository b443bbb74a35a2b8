/*
 * Cancels scheduled local notifications and forgets their stored ids, for one resource, for those
 * not listed or for all of them. `cancelStoredReminders` does the work for a single resource and
 * relies on its caller for the native check and for `inTurn`; the other exported functions see to
 * both themselves.
 */
import { nativeBridge } from '@/core/native';
import { inTurn } from './inTurn';
import { storedReminderIds } from './storedReminderIds';

async function cancel(ids: readonly (string | number)[]): Promise<void> {
  if (ids.length === 0) return;
  const notifications = ids.map((id) => ({ id: String(id) }));
  await nativeBridge.getPlugin('LocalNotifications').cancel({ notifications });
}

/** For changes that run `inTurn` already. */
export async function cancelStoredReminders(resourceUri: string): Promise<void> {
  const ids = await storedReminderIds.read(resourceUri);
  if (ids.length === 0) return;
  // The ids are removed only after the cancellation has succeeded. The other way round, a failure
  // would leave notifications whose ids are lost.
  await cancel(ids);
  await storedReminderIds.remove(resourceUri);
}

export async function cancelResourceReminders({
  resourceUri,
}: {
  resourceUri: string;
}): Promise<void> {
  if (nativeBridge.isNative) await inTurn(() => cancelStoredReminders(resourceUri));
}

/** Cancels the reminders for every resource that is not listed. */
export async function cancelRemindersExceptFor(resourceUris: readonly string[]): Promise<void> {
  if (!nativeBridge.isNative) return;
  await inTurn(async () => {
    for (const resourceUri of await storedReminderIds.resourcesExcept(resourceUris)) {
      await cancelStoredReminders(resourceUri);
    }
  });
}

/** Cancels all pending notifications, because they name people and medicines. */
export async function cancelAllReminders(): Promise<void> {
  if (!nativeBridge.isNative) return;
  await inTurn(async () => {
    // Asks the plugin instead of the stored ids, so that notifications without a stored id are
    // cancelled too.
    const { notifications } = await nativeBridge.getPlugin('LocalNotifications').getPending();
    await cancel(notifications.map(({ id }) => id));
    await storedReminderIds.removeAll();
  });
}
