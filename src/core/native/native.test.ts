/*
 * Checks `nativeBridge` in both of its surroundings: first as a plain browser, then with a played
 * native shell that records calls, raises events and can be told to fail or refuse. The bridge
 * looks for the shell at each access, so a test changes the surroundings by calling
 * `playNativeShell`, even halfway through. The tests cover the points where the bridge adapts a
 * plugin: ids, permissions, listeners and links.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { playNativeShell } from '@/testing/nativeShellDouble';
import { nativeBridge } from '.';

// Without this, the next test would still find a shell and no longer run as in a browser. The
// shell is absent after tests that played none.
afterEach(() => globalThis.nativeShell?.remove());

test('in a browser, the Device plugin keeps its uuid and Geolocation uses the browser API', async () => {
  const { getInfo } = nativeBridge.getPlugin('Device');
  const first = await getInfo();
  expect(first).toMatchObject({ platform: 'web', uuid: expect.stringMatching(/^[\da-f-]{36}$/) });
  // The second call must return the same uuid, since the back end knows the device by it.
  expect((await getInfo()).uuid).toBe(first.uuid);

  vi.stubGlobal('navigator', {
    geolocation: {
      // The browser API reports failure through its second callback, which the plugin has to turn
      // into a rejected promise.
      getCurrentPosition: (_found: unknown, refused: (error: Error) => void) =>
        refused(new Error('denied')),
    },
  });
  await expect(nativeBridge.getPlugin('Geolocation').getCurrentPosition()).rejects.toThrow(
    'denied',
  );
});

test('in a browser, the methods of a plugin that needs the native shell reject', async () => {
  expect(nativeBridge.isNative).toBe(false);
  await expect(nativeBridge.getPlugin('Share').share({ title: 'Hello' })).rejects.toThrow('Share');
});

test('in a browser, the Network plugin calls its listener until the listener is removed', async () => {
  const heard = vi.fn();
  const { remove } = await nativeBridge
    .getPlugin('Network')
    .addListener('networkStatusChange', heard);
  // The browser announces network changes as window events, so dispatching one stands for a real
  // change.
  dispatchEvent(new Event('offline'));
  expect(heard).toHaveBeenCalledWith({ connected: navigator.onLine });
  await remove();
  dispatchEvent(new Event('online'));
  expect(heard).toHaveBeenCalledTimes(1);
});

test('in the native shell, getPlugin returns objects that call the plugins of the shell', async () => {
  const shell = playNativeShell({ platform: 'ios', failures: { 'Share.share': 'dismissed' } });
  expect([nativeBridge.isNative, nativeBridge.platform]).toEqual([true, 'ios']);

  expect(await nativeBridge.getPlugin('Device').getInfo()).toMatchObject({
    uuid: expect.any(String),
    appVersion: '1.0.0',
    platform: 'ios',
  });
  await expect(nativeBridge.getPlugin('Share').share({ title: 'Hello' })).rejects.toThrow(
    'dismissed',
  );
  // The token arrives in the `registration` event that follows `register`, not as the result of a
  // call.
  expect(await nativeBridge.pushToken.getToken()).toEqual({ token: 'push-token' });

  const reminders = nativeBridge.getPlugin('LocalNotifications');
  const reminder = {
    id: 100,
    title: 'Check in',
    body: 'It is time',
    schedule: { on: { hour: 9, minute: 5 } },
  };
  // Ids go in as numbers and come back as strings: 100 and 101 become "100" and "101". Cancelling
  // "100" turns it back into a number, which leaves 101 pending.
  expect(await reminders.schedule({ notifications: [reminder, { ...reminder, id: 101 }] })).toEqual(
    { ids: ['100', '101'] },
  );
  await reminders.cancel({ notifications: [{ id: '100' }] });
  expect((await reminders.getPending()).notifications.map(({ id }) => id)).toEqual([101]);

  const back = vi.fn();
  const { remove } = await nativeBridge.getPlugin('App').addListener('backButton', back);
  shell.raise('App', 'backButton', { canGoBack: false });
  await remove();
  // Raised after `remove`, so the listener must have heard only the first event.
  shell.raise('App', 'backButton', { canGoBack: true });
  expect(back.mock.calls).toEqual([[{ canGoBack: false }]]);
});

test('LocalNotifications.schedule rejects without the permission to show notifications', async () => {
  playNativeShell({ permission: 'denied' });
  // Even an empty list rejects, because the permission is requested before anything is scheduled.
  await expect(
    nativeBridge.getPlugin('LocalNotifications').schedule({ notifications: [] }),
  ).rejects.toThrow('not permitted');
});

test('PushNotifications.requestPermission follows the device’s settings on older Androids too', async () => {
  // The push plugin answers "granted" while the device's setting is "denied". The setting must
  // win.
  const answers = { 'PushNotifications.requestPermissions': { receive: 'granted' } };
  playNativeShell({ permission: 'denied', answers });
  const { requestPermission } = nativeBridge.getPlugin('PushNotifications');
  expect(await requestPermission()).toEqual({ granted: false });
});

test('openExternalLink opens the in-app browser in the native shell, and only there', async () => {
  const click = { preventDefault: vi.fn() };
  const onClick = vi.fn();
  nativeBridge.openExternalLink(click, 'https://health.example', onClick);
  expect(click.preventDefault).not.toHaveBeenCalled();

  const shell = playNativeShell();
  nativeBridge.openExternalLink(click, 'https://health.example', onClick);
  expect(click.preventDefault).toHaveBeenCalled();
  // Once in the browser and once in the shell: the caller's handler runs in both cases.
  expect(onClick).toHaveBeenCalledTimes(2);
  // `openExternalLink` does not return the promise of the opening, so the test waits for the call
  // to appear.
  await vi.waitFor(() =>
    expect(shell.calls).toEqual([
      { plugin: 'Browser', method: 'open', options: { url: 'https://health.example' } },
    ]),
  );
  // `safeHref` refuses this scheme, so `open` rejects before it reaches the shell.
  await expect(nativeBridge.inAppBrowser.open({ url: 'javascript:alert(1)' })).rejects.toThrow();
});
