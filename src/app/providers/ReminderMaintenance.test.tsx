/*
 * Runs the reminder maintenance against a double of the native shell and checks that the stored
 * permission and the pending notifications follow the device. `startNativeApp` renders the
 * component and returns helpers to read the permission and to imitate a resume. The component
 * works asynchronously and offers nothing to await, so the platform tests poll for the outcome.
 */
import { DateTime } from 'luxon';
import { afterEach, describe, expect, test, vi } from 'vitest';
import { nativeBridge } from '@/core/native';
import { persistStorage } from '@/core/storage';
import { syncReminders } from '@/shell/reminders/syncReminders';
import {
  NotificationPermission,
  type NotificationSettings,
  selectNotificationSettings,
  setNotificationSettings,
} from '@/state';
import { renderScreen } from '@/testing';
import { playNativeShell, type ShellOptions } from '@/testing/nativeShellDouble';
import { ReminderMaintenance } from './ReminderMaintenance';

const { Denied, Granted } = NotificationPermission;

// The shell is a global, so it would otherwise carry over into the next test.
afterEach(() => globalThis.nativeShell?.remove());

/**
 * The first reminder lies a day ahead, so it is in the future whenever the tests run.
 */
const daily = {
  symptomTracker: true,
  symptomTrackerTime: { hour: 7, minute: 30 },
  firstReminderTimestamp: DateTime.now().plus({ days: 1 }).toISO(),
};
const week = [100, 101, 102, 103, 104, 105, 106];

async function startNativeApp(settings: Partial<NotificationSettings>, options: ShellOptions) {
  const { store } = await renderScreen(<ReminderMaintenance />, {
    state: { notificationSettings: settings as NotificationSettings },
    prepare: () => playNativeShell(options),
  });
  return {
    store,
    shell: globalThis.nativeShell as NonNullable<typeof globalThis.nativeShell>,
    permission: () => selectNotificationSettings(store.getState()).permission,
    // The component sets this flag back to false, so each call is a change that it notices.
    resume: () => store.dispatch(setNotificationSettings({ runReminderMaintenance: true })),
  };
}

describe.each([
  { platform: 'android' as const, ids: week },
  { platform: 'ios' as const, ids: [100] },
])('on $platform', ({ platform, ids }) => {
  test('the daily reminder follows the permission in the settings of the device', async () => {
    // The stored permission differs from that of the device, so the first poll passes only once
    // the component has corrected it.
    const { shell, permission, resume } = await startNativeApp(
      { ...daily, permission: Denied },
      { platform },
    );
    await expect.poll(permission).toBe(Granted);
    await expect.poll(shell.pendingIds).toEqual(ids);

    shell.permission = 'denied';
    resume();
    await expect.poll(permission).toBe(Denied);
    await expect.poll(shell.pendingIds).toEqual([]);

    shell.permission = 'granted';
    resume();
    await expect.poll(permission).toBe(Granted);
    await expect.poll(shell.pendingIds).toEqual(ids);
  });
});

test('reminders stay scheduled as long as the stored choice cannot be read', async () => {
  vi.spyOn(persistStorage, 'getItem').mockRejectedValue(new Error('busy'));
  const { store, shell } = await startNativeApp(daily, {});
  const texts = { title: 'Help', body: 'Report' };
  // Scheduled directly through the plugin, so that there is something that a wrong cancellation
  // would remove.
  await nativeBridge
    .getPlugin('LocalNotifications')
    .schedule({ notifications: week.map((id) => ({ id, ...texts })) });
  // Awaited directly, so the check after it needs no polling.
  await syncReminders(store, texts);
  expect(shell.pendingIds()).toEqual(week);
});
