/*
 * Runs `renewReminders` against a stubbed store and a simulated Android shell, then reads the
 * pending notifications back from the plugin.
 */
import { Map as ImmutableMap } from 'immutable';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { nativeBridge } from '@/core/native';
import type { AppStore } from '@/core/store';
import { playNativeShell } from '@/testing/nativeShellDouble';
import { renewReminders } from './renewReminders';

beforeEach(() => {
  // The clock stands half a minute past 09:00, so the first two rows lie on either side of the
  // minute's end, 09:00:59.999.
  vi.useFakeTimers({ now: new Date('2021-03-01T09:00:30-05:00') });
  playNativeShell({ platform: 'android' });
});

afterEach(() => {
  globalThis.nativeShell?.remove();
  vi.useRealTimers();
});

const at = (time: string) => `2021-03-${time}-05:00`;

test.each([
  { first: at('01T09:00:00'), isColdStart: false, next: at('01T18:30:00') },
  { first: at('01T09:01:00'), isColdStart: false, next: undefined },
  { first: at('02T18:30:00'), isColdStart: true, next: at('01T18:30:00') },
  { first: undefined, isColdStart: true, next: undefined },
])('renewReminders (reminder: $first, cold start: $isColdStart) schedules $next', async (start) => {
  const slice = {
    appStartedFromClose: start.isColdStart,
    notificationSettings: {
      firstReminderTimestamp: start.first,
      symptomTrackerTime: { hour: 18, minute: 30 },
    },
  };
  const store = { dispatch: vi.fn(), getState: () => ImmutableMap({ omv: slice }) };
  renewReminders(store as unknown as AppStore, { title: 'Help', body: 'Report' });
  // `renewReminders` returns before its scheduling promise settles, so the pending work must run
  // first.
  await vi.runAllTimersAsync();

  const { notifications } = await nativeBridge.getPlugin('LocalNotifications').getPending();
  // Without a pending notification both sides are `undefined`, which covers the rows that schedule
  // nothing.
  expect(notifications[0]?.schedule).toEqual(start.next && { at: new Date(start.next) });
});
