/*
 * Asks the device for the push permission and switches push on or off, recording the outcome in
 * the store. The exported functions first insist on the native shell and await the device before
 * they dispatch, so a failed device call rejects and leaves the settings untouched.
 */
import type { Dispatch } from 'redux';
import { nativeBridge } from '@/core/native';
import { NotificationPermission, setDeviceToken, setNotificationSettings } from '@/state';

type LogEvent = (name: 'Notification Permission Set', properties: { permission: string }) => void;

/** Requests the permission from the device, which may ask the user, and stores a changed answer. */
export async function requestPushPermission(
  current: NotificationPermission,
  dispatch: Dispatch,
  analytics?: { logEvent: LogEvent },
): Promise<NotificationPermission> {
  requireShell();
  const { granted } = await nativeBridge.getPlugin('PushNotifications').requestPermission();
  const permission =
    granted === false ? NotificationPermission.Denied : NotificationPermission.Granted;

  // An unchanged answer, such as Granted when Granted was stored, is neither dispatched nor
  // logged.
  if (permission !== current) {
    dispatch(setNotificationSettings({ permission }));
    analytics?.logEvent('Notification Permission Set', {
      permission: permission === NotificationPermission.Granted ? 'enabled' : 'disabled',
    });
  }
  return permission;
}

export async function registerPushNotifications(dispatch: Dispatch): Promise<void> {
  requireShell();
  const { token } = await nativeBridge.pushToken.getToken();
  dispatch(setDeviceToken(token));
  dispatch(setNotificationSettings({ allowPushNotifications: true }));
}

/**
 * The stored device token stays as it is; just the setting is switched off.
 */
export async function unregisterPushNotifications(dispatch: Dispatch): Promise<void> {
  requireShell();
  await nativeBridge.pushToken.deleteInstance();
  dispatch(setNotificationSettings({ allowPushNotifications: false }));
}

/**
 * The callers are async, so this error reaches their callers as a rejected promise.
 */
function requireShell(): void {
  if (nativeBridge.isNative) return;
  throw new Error(
    'Attempting to use PushNotifications on non-native application is not permitted.',
  );
}
