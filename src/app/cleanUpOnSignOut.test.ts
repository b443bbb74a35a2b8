/*
 * Runs a whole sign-out against a doubled iOS shell and a stubbed store, then checks what is left
 * and that the store was saved before the page was left.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { appContextStorage } from '@/core/appContext';
import { shellActions } from '@/core/appState';
import { nativeBridge } from '@/core/native';
import { cachePersistor } from '@/core/query';
import { signOutEverywhere } from '@/core/session';
import type { AppStore } from '@/core/store';
import { forgetOrganizationWindows } from '@/state';
import { playNativeShell } from '@/testing/nativeShellDouble';
import { cleanUpOnSignOut } from './cleanUpOnSignOut';

afterEach(() => globalThis.nativeShell?.remove());

test('a sign-out cancels reminders, clears the organisation and saves the store', async () => {
  // Purging the cache and leaving the page are replaced, so that the test page itself does not
  // navigate away.
  vi.spyOn(cachePersistor, 'purge').mockResolvedValue();
  const leave = vi.spyOn(window.location, 'assign').mockReturnValue();
  playNativeShell({ platform: 'ios' });
  const notifications = nativeBridge.getPlugin('LocalNotifications');
  // Two reminders are pending beforehand; otherwise the empty list after the sign-out would prove
  // nothing.
  await notifications.schedule({
    notifications: [0, 100].map((id) => ({ id, title: '', body: '' })),
  });
  appContextStorage.setContextOrg({ reference: 'Organization/a' });
  const flush = vi.fn(async () => {});
  const dispatch = vi.fn();
  cleanUpOnSignOut({ dispatch, persistor: { flush } as unknown as AppStore['persistor'] });

  await signOutEverywhere('https://app.test');
  expect(await notifications.getPending()).toEqual({ notifications: [] });
  expect(appContextStorage.getContextOrg()).toBeUndefined();
  expect(dispatch).toHaveBeenCalledWith(forgetOrganizationWindows());
  expect(dispatch).toHaveBeenCalledWith(shellActions.userSignedOut());
  // The order matters, because leaving the page could cut off a write that is still to come.
  expect(flush).toHaveBeenCalledBefore(leave);
});
