/*
 * Reacts to notifications. A tapped one, pushed or local, opens the app path in its `url`, while a
 * push that is received by the running app is shown in a dialog. Both push events are first
 * reported to analytics.
 */
import {
  AnalyticsEventName,
  buildAnalyticsContext,
  readAnalyticsEnvironment,
  sendAnalyticsEvent,
} from '@/core/analytics';
import { nativeBridge } from '@/core/native';
import { safeAppPath } from '@/core/safety';
import { type AppStore, push } from '@/core/store';
import { showNotificationDialog } from '@/shell/reminders';
import { appLogger } from '@/vocabulary';
import { followPushToken } from './followPushToken';

export function listenToNotifications(store: AppStore): void {
  const open = (url: unknown) => {
    // The payload is untyped, so its `url` is made a string and goes through `safeAppPath` before
    // it reaches the router. Without a `url` the tap leads to no screen.
    if (url) store.dispatch(push(safeAppPath(String(url))));
  };

  const pushed = nativeBridge.getPlugin('PushNotifications');
  pushed.addListener('pushNotificationActionPerformed', async ({ notification }) => {
    const { body, data } = notification;
    await report(AnalyticsEventName.notificationActedUpon, { url: data?.url, body });
    open(data?.url);
  });
  pushed.addListener('pushNotificationReceived', async ({ title, body = '', data }) => {
    await report(AnalyticsEventName.notificationReceived, { body });
    await showNotificationDialog(title, body, data?.url, store);
  });

  nativeBridge
    .getPlugin('LocalNotifications')
    .addListener('localNotificationActionPerformed', ({ notification }) =>
      open(notification.extra?.url),
    );
  // This is not awaited: the listeners above are already attached while it waits for the device id
  // and the restored state.
  followPushToken(store).catch((error) =>
    appLogger.warn(error, 'The push token could not be refreshed'),
  );
}

/** Never rejects, so that a notification opens even if its analytics event fails. */
async function report(event: AnalyticsEventName, properties: object): Promise<void> {
  try {
    const context = await buildAnalyticsContext();
    sendAnalyticsEvent(event, context, readAnalyticsEnvironment(), properties);
  } catch (error) {
    appLogger.warn(error, `"${event}" could not be reported`);
  }
}
