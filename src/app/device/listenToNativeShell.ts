/*
 * Connects the device's events to the store at the start of the native app. It requests the
 * version check, hides the splash screen and clears delivered notifications, and adds listeners
 * for the keyboard, opened links, the app's state, the back button and notifications. The events
 * mostly end in dispatched actions, some of them navigations. Plugin calls with a `catch` log
 * their failure and do not hold up the rest. The listeners are not removed here, so a second call
 * would add them again.
 */
import { shellActions } from '@/core/appState';
import { takeNativeReturn } from '@/core/identity';
import { nativeBridge } from '@/core/native';
import { runtimeConfig } from '@/core/settings';
import { type AppStore, push } from '@/core/store';
import { setNotificationSettings } from '@/state';
import { appLogger } from '@/vocabulary';
import { keepFocusAboveKeyboard } from './keepFocusAboveKeyboard';
import { listenToBackButton } from './listenToBackButton';
import { listenToNotifications } from './listenToNotifications';
import { readDeepLink } from './readDeepLink';

/** Connects the store to the events of the device. Call it in the native app only. */
export function listenToNativeShell(store: AppStore): void {
  const { dispatch } = store;
  const appName = runtimeConfig.isVelmoraApp ? 'rudir19velmora' : 'rudir19ev';
  dispatch(shellActions.checkAppVersion(appName));
  hideSplashScreen();
  listenToKeyboard(store);
  removeDeliveredNotifications();

  const app = nativeBridge.getPlugin('App');
  app.addListener('appUrlOpen', ({ url }) => openDeepLink(url, store));
  app.addListener('appStateChange', ({ isActive }) => {
    // The event comes in both directions, but only the return to the foreground has work to do.
    if (!isActive) return;
    removeDeliveredNotifications();
    dispatch(setNotificationSettings({ runReminderMaintenance: true }));
  });
  listenToBackButton(store);
  listenToNotifications(store);
}

function hideSplashScreen(): void {
  nativeBridge
    .getPlugin('SplashScreen')
    .hide()
    .catch((error) => appLogger.error(error, 'Splashscreen error: '));
}

function removeDeliveredNotifications(): void {
  nativeBridge
    .getPlugin('PushNotifications')
    .removeAllDeliveredNotifications()
    .catch((error) => appLogger.error(error, 'Error removing delivered notifications: '));
}

function listenToKeyboard({ dispatch, getState }: AppStore): void {
  const keyboard = nativeBridge.getPlugin('Keyboard');
  keyboard.addListener('keyboardDidHide', () => dispatch(shellActions.keyboardHidden()));
  keyboard.addListener('keyboardDidShow', () => {
    // The state is read before `keyboardShown` is dispatched, so it still tells whether the
    // keyboard was up before this event. If it was, the page does not scroll again.
    if (!getState().get('keyboard').get('visible')) keepFocusAboveKeyboard();
    dispatch(shellActions.keyboardShown());
  });
  if (nativeBridge.platform !== 'ios') return;
  keyboard
    .setAccessoryBarVisible({ isVisible: true })
    .catch((error) => appLogger.warn(error, 'Failed to set accessory bar visible on iOS'));
}

function openDeepLink(address: string, { dispatch }: AppStore): void {
  // A redirect from the identity service to the app's custom URL scheme leaves the service's page
  // open in the in-app browser.
  if (address.startsWith(`${runtimeConfig.settings.APP_ID}:`))
    void nativeBridge.inAppBrowser.close();
  // An address that `takeNativeReturn` accepts ends here, so that it is not opened as a screen as
  // well.
  if (takeNativeReturn(address)) return;
  const link = readDeepLink(address, runtimeConfig.settings);
  if (link?.kind === 'app') dispatch(push(link.path));
  // Ends the handling of a path that has just been pushed and of an address for which
  // `readDeepLink` returned undefined, which is dropped silently.
  if (link?.kind !== 'web') return;
  nativeBridge.inAppBrowser
    .open({ url: link.url })
    .catch((error) => appLogger.warn(error, 'The link could not be opened'));
}
