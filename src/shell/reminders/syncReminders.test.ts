/*
 * Checks on Android when `syncReminders` replaces a pending daily reminder. The pending one stands
 * at 09:00 tomorrow and the user's choice at 18:30, so the time read back tells whether a renewal
 * took place.
 */
import { Map as ImmutableMap } from 'immutable';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { nativeBridge } from '@/core/native';
import type { AppStore } from '@/core/store';
import { NotificationPermission } from '@/state';
import { playNativeShell } from '@/testing/nativeShellDouble';
import { syncReminders } from './syncReminders';

beforeEach(() => {
  // The expected times carry the offset -05:00 but the reminder is planned in local time, so the
  // tests need a zone with that offset.
  vi.useFakeTimers({ now: new Date('2021-03-01T09:00:30-05:00') });
  playNativeShell({ platform: 'android' });
});

afterEach(() => {
  globalThis.nativeShell?.remove();
  vi.useRealTimers();
});

const at = (time: string) => `2021-03-${time}-05:00`;
const schedule = { at: new Date(at('02T09:00:00')) };

// At 09:00:30 a first reminder of 09:00 counts as shown, so it is renewed; one of 09:01 lies past
// the end of this minute and stays. In the third case it is ahead as well, but the cold start
// renews it.
test.each([
  { first: at('01T09:00:00'), isColdStart: false, next: at('01T18:30:00') },
  { first: at('01T09:01:00'), isColdStart: false, next: schedule.at },
  { first: at('02T18:30:00'), isColdStart: true, next: at('01T18:30:00') },
])('syncReminders (reminder: $first, cold start: $isColdStart) schedules $next', async (start) => {
  const reminders = nativeBridge.getPlugin('LocalNotifications');
  await reminders.schedule({ notifications: [{ id: 100, title: '', body: '', schedule }] });
  const slice = {
    appStartedFromClose: start.isColdStart,
    notificationSettings: {
      permission: NotificationPermission.Granted,
      symptomTracker: true,
      firstReminderTimestamp: start.first,
      symptomTrackerTime: { hour: 18, minute: 30 },
    },
  };
  const store = { dispatch: vi.fn(), getState: () => ImmutableMap({ omv: slice }) };
  await syncReminders(store as unknown as AppStore, { title: 'Help', body: 'Report' });

  const { notifications } = await reminders.getPending();
  expect(notifications[0]?.schedule).toEqual({ at: new Date(start.next) });
});
