/*
 * Exercises the daily symptom tracker reminder, the push registration and the notification dialog
 * against a played native shell. What reaches the device is read back from the shell, and what
 * reaches the store from one shared `dispatch` mock, which is cleared before each test. Until a
 * test plays a shell it runs as a non-native app, because the previous shell is removed
 * afterwards.
 */
import { DateTime } from 'luxon';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { nativeBridge } from '@/core/native';
import { clearUserData } from '@/core/session';
import { push } from '@/core/store';
import { NotificationPermission, setDeviceToken, setNotificationSettings } from '@/state';
import { playNativeShell } from '@/testing/nativeShellDouble';
import {
  cancelAllReminders,
  cancelSymptomTrackerReminder,
  registerPushNotifications,
  requestPushPermission,
  scheduleSymptomTrackerReminder,
  showNotificationDialog,
  unregisterPushNotifications,
} from '.';

const dispatch = vi.fn();
const texts = { title: 'Help', body: 'Report' };
const { Denied, Granted, NotSet } = NotificationPermission;

const pending = async () =>
  (await nativeBridge.getPlugin('LocalNotifications').getPending()).notifications;

beforeEach(() => {
  dispatch.mockClear();
  // Faking just `Date` leaves real timers running, so asynchronous work goes on as usual while the
  // clock stands still.
  vi.useFakeTimers({ now: new Date('2021-03-12T08:59:30'), toFake: ['Date'] });
});
afterEach(() => {
  globalThis.nativeShell?.remove();
  vi.useRealTimers();
});

describe('the daily reminder', () => {
  // Daylight saving time begins on 14 March, and the reminder must stay at nine o'clock.
  test.each([
    ['08:59:30', '2021-03-12T09:00:00'],
    ['09:00:30', '2021-03-13T09:00:00'],
    ['17:00:00', '2021-03-13T09:00:00'],
  ])('a reminder set at %s on Android shows at 09:00 on seven days from %s', async (now, first) => {
    playNativeShell({ platform: 'android' });
    // At 08:59:30 the minute 09:00 is still ahead, so the first reminder is today. At 09:00:30
    // that minute has begun, so it moves to 13 March, as it does at 17:00.
    vi.setSystemTime(new Date(`2021-03-12T${now}`));
    await scheduleSymptomTrackerReminder(DateTime.fromISO('2021-03-12T09:00'), dispatch, texts);

    // Adding days in luxon keeps the time of day, whereas adding 24 hours would shift the
    // reminders by an hour after the clock change.
    const days = DateTime.fromISO(first);
    expect(await pending()).toEqual(
      [0, 1, 2, 3, 4, 5, 6].map((day) => ({
        id: 100 + day,
        schedule: { at: days.plus({ days: day }).toJSDate() },
        extra: { url: '/selfcheck?jumpToTracker' },
        ...texts,
      })),
    );
    expect(dispatch).toHaveBeenCalledExactlyOnceWith(
      setNotificationSettings({
        symptomTracker: true,
        symptomTrackerTime: { hour: 9, minute: 0 },
        firstReminderTimestamp: new Date(first).toISOString(),
        skipSymptomTrackerReminder: true,
      }),
    );
  });

  test('on iOS the daily reminder is one repeating notification that can be cancelled', async () => {
    playNativeShell({ platform: 'ios' });
    await scheduleSymptomTrackerReminder(DateTime.fromISO('2021-03-12T09:05'), dispatch, texts);
    // Just the hour and minute are passed, so the notification needs no date and no renewal.
    expect(await pending()).toMatchObject([{ id: 100, schedule: { on: { hour: 9, minute: 5 } } }]);

    await cancelSymptomTrackerReminder(dispatch);
    expect(await pending()).toEqual([]);
    expect(dispatch).toHaveBeenLastCalledWith(
      setNotificationSettings({
        symptomTracker: false,
        symptomTrackerTime: null,
        firstReminderTimestamp: null,
      }),
    );
  });

  // The last column holds the final `symptomTracker` value dispatched: the switch-off sends false
  // after the true of scheduling, while after a sign-out scheduling dispatches nothing.
  test.each([
    ['a switch-off', () => cancelSymptomTrackerReminder(dispatch), [false]],
    ['a sign-out', () => Promise.all([clearUserData(), cancelAllReminders()]), []],
  ])('a reminder that is still being scheduled does not outlast %s', async (_, end, switched) => {
    playNativeShell();
    // Not awaited here: the switch-off or sign-out must be called while scheduling is under way,
    // and then waits for its turn behind it.
    const scheduled = scheduleSymptomTrackerReminder(DateTime.now(), dispatch, texts);
    await Promise.all([scheduled, end()]);
    expect(await pending()).toEqual([]);
    const settings = dispatch.mock.calls.map(([action]) => action.notificationSettings);
    expect(settings.map(({ symptomTracker }) => symptomTracker).slice(-1)).toEqual(switched);
  });

  test('a reminder that cannot be scheduled does not change the settings', async () => {
    const schedule = () => scheduleSymptomTrackerReminder(DateTime.now(), dispatch, texts);
    // No shell is played yet, so the first attempt fails before it takes a turn; the second fails
    // in the plugin, ahead of the dispatch.
    await expect(schedule()).rejects.toThrow('non-native application');
    playNativeShell({ failures: { 'LocalNotifications.schedule': 'no room' } });
    await expect(schedule()).rejects.toThrow('no room');
    expect(dispatch).not.toHaveBeenCalled();
  });
});

describe('push notifications', () => {
  // In the third row the answer equals the stored setting, so nothing is dispatched or logged.
  test.each([
    ['granted', NotSet, Granted, 'enabled'],
    ['denied', NotSet, Denied, 'disabled'],
    ['granted', Granted, Granted, undefined],
  ])(
    'requestPushPermission answered with "%s" changes the setting from %i to %i and logs %s',
    async (receive, before, after, logged) => {
      playNativeShell({ answers: { 'PushNotifications.requestPermissions': { receive } } });
      const logEvent = vi.fn();
      expect(await requestPushPermission(before, dispatch, { logEvent })).toBe(after);
      expect(dispatch.mock.calls).toEqual(
        logged ? [[setNotificationSettings({ permission: after })]] : [],
      );
      expect(logEvent.mock.calls).toEqual(
        logged ? [['Notification Permission Set', { permission: logged }]] : [],
      );
    },
  );

  test('unregistering for push notifications keeps the token that registering has stored', async () => {
    await expect(registerPushNotifications(dispatch)).rejects.toThrow('non-native application');
    playNativeShell();
    await registerPushNotifications(dispatch);
    await unregisterPushNotifications(dispatch);
    // The exact list shows that the failed first attempt dispatched nothing and that unregistering
    // sends no new token.
    expect(dispatch.mock.calls).toEqual([
      [setDeviceToken('push-token')],
      [setNotificationSettings({ allowPushNotifications: true })],
      [setNotificationSettings({ allowPushNotifications: false })],
    ]);
  });

  // A path without a leading slash gains one, an address on another site falls back to the start
  // page, and a declined dialog dispatches nothing.
  test.each([
    ['/updates', true, push('/updates')],
    ['updates', true, push('/updates')],
    ['https://evil.example/login', true, push('/')],
    ['/updates', false, undefined],
  ])('a notification with URL %s (confirmed: %s) dispatches %o', async (url, value, navigation) => {
    playNativeShell({ answers: { 'Dialog.confirm': { value } } });
    await showNotificationDialog('News', 'Read this', url, { dispatch });
    expect(dispatch.mock.calls).toEqual(navigation ? [[navigation]] : []);
  });

  test('a notification without a URL shows an alert and does not navigate', async () => {
    const shell = playNativeShell();
    await showNotificationDialog(undefined, 'Read this', undefined, { dispatch });
    // The array must match in length too, so the alert is the only call made to the shell.
    expect(shell.calls).toMatchObject([
      { method: 'alert', options: { title: 'Notification received', message: 'Read this' } },
    ]);
    expect(dispatch).not.toHaveBeenCalled();
  });
});
