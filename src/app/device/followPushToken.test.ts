/*
 * Starts the notification listeners against a doubled native shell and reads from the back end's
 * requests which push tokens were registered for the device.
 */
import { afterEach, expect, test } from 'vitest';
import { setPostalCode } from '@/state';
import { initialAppState } from '@/state/initialAppState';
import { renderScreen } from '@/testing';
import { playNativeShell } from '@/testing/nativeShellDouble';
import { listenToNotifications } from './listenToNotifications';

afterEach(() => globalThis.nativeShell?.remove());

async function startNativeApp(allowPushNotifications: boolean) {
  // The store starts with the token `old`, so a registration that still carries it can be told
  // from one with a token of the shell.
  const { store, backend } = await renderScreen(null, {
    state: {
      deviceToken: 'old',
      notificationSettings: { ...initialAppState.notificationSettings, allowPushNotifications },
    },
  });
  const shell = playNativeShell();
  listenToNotifications(store);
  return {
    store,
    shell,
    // Plays the event with which the device announces a token.
    reportToken: (value: string) => shell.raise('PushNotifications', 'registration', { value }),
    registeredTokens: () =>
      backend
        .requests()
        .filter(({ path }) => path.endsWith('/deviceInfo'))
        .map(({ body }) => (body as { deviceInfo: object }).deviceInfo)
        .map((info) => Reflect.get(info, 'device_token')),
  };
}

test('each new push token registers the device, the one of the next start included', async () => {
  const { reportToken, registeredTokens } = await startNativeApp(true);
  // `push-token` is what the double answers when the app asks for its token at the start. Waiting
  // for it also ensures that the token listener is attached before the next tokens are raised.
  await expect.poll(registeredTokens).toEqual(['push-token']);
  // The same token is raised twice, yet the list may grow by one entry only.
  reportToken('newer');
  reportToken('newer');
  await expect.poll(registeredTokens).toEqual(['push-token', 'newer']);
  reportToken('newest');
  await expect.poll(registeredTokens).toEqual(['push-token', 'newer', 'newest']);
});

test('a push token is ignored while push notifications are switched off', async () => {
  const { store, shell, reportToken, registeredTokens } = await startNativeApp(false);
  reportToken('newer');
  // The new postal code triggers a registration of its own. That request carries `old`, which
  // shows that `newer` never reached the store.
  store.dispatch(setPostalCode('A1A 1A1'));
  await expect.poll(registeredTokens).toEqual(['old']);
  expect(shell.calls).toEqual([]);
});
