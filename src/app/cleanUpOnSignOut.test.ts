import { afterEach, expect, test, vi } from 'vitest';
import { cachePersistor } from '@/core/query';
import { signOutEverywhere } from '@/core/session';
import type { AppStore } from '@/core/store';
import { playNativeShell } from '@/testing/nativeShellDouble';
import { cleanUpOnSignOut } from './cleanUpOnSignOut';

afterEach(() => globalThis.nativeShell?.remove());

test('the device reminds nobody who has signed out, and keeps the last changes', async () => {
  vi.spyOn(cachePersistor, 'purge').mockResolvedValue();
  const leave = vi.spyOn(window.location, 'assign').mockReturnValue();
  const shell = playNativeShell({ platform: 'ios' });
  const flush = vi.fn(async () => {});
  cleanUpOnSignOut({ persistor: { flush } as unknown as AppStore['persistor'] });

  await signOutEverywhere('https://app.test');
  expect(shell.calls.filter(({ plugin }) => plugin === 'LocalNotifications')).toEqual([
    {
      plugin: 'LocalNotifications',
      method: 'cancel',
      options: { notifications: [100, 101, 102, 103, 104, 105, 106].map((id) => ({ id })) },
    },
  ]);
  expect(flush).toHaveBeenCalledBefore(leave);
});
