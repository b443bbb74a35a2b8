/*
 * Maps each plugin name of the app to a function that returns the matching plugin of the native
 * shell. Most entries pass the shell's plugin through unchanged. Device, local notifications and
 * push notifications get a wrapper that merges calls, converts ids or reduces permission states to
 * `granted`. `nativeBridge.getPlugin` calls these functions only in the native shell, and
 * `shellPlugin` registers a plugin at its first use, so repeated calls share one registration.
 */
import type { LocalNotification, NativePluginName, NativePlugins } from './nativePlugins';
import { shellPlugin } from './shellPlugin';

function device(): NativePlugins['Device'] {
  const hardware = shellPlugin<{
    getInfo: () => Promise<{ platform: string; model: string; isVirtual: boolean }>;
    getId: () => Promise<{ identifier: string }>;
  }>('Device');
  const app = shellPlugin<{ getInfo: () => Promise<{ version: string }> }>('App');

  return {
    async getInfo() {
      // The record draws on three calls to two plugins. They run at the same time, and if one
      // fails, the whole record is rejected.
      const [info, { identifier }, { version }] = await Promise.all([
        hardware.getInfo(),
        hardware.getId(),
        app.getInfo(),
      ]);
      return { ...info, uuid: identifier, appVersion: version };
    },
  };
}

function localNotifications(): NativePlugins['LocalNotifications'] {
  // Spells out only the methods whose signatures differ from the app's. The others are picked from
  // `NativePlugins`.
  const plugin = shellPlugin<
    Pick<NativePlugins['LocalNotifications'], 'addListener' | 'getPending'> & {
      checkPermissions: () => Promise<{ display: string }>;
      requestPermissions: () => Promise<{ display: string }>;
      schedule: (options: {
        notifications: LocalNotification[];
      }) => Promise<{ notifications: { id: number }[] }>;
      cancel: (options: { notifications: { id: number }[] }) => Promise<void>;
    }
  >('LocalNotifications');

  return {
    addListener: (event, listener) => plugin.addListener(event, listener),
    getPending: () => plugin.getPending(),
    async checkPermission() {
      const { display } = await plugin.checkPermissions();
      // Any state other than "granted" counts as a refusal, including one in which the user has
      // not been asked yet.
      return { granted: display === 'granted' };
    },
    async schedule(options) {
      // Without the permission, the shell accepts notifications but never shows them.
      const { display } = await plugin.requestPermissions();
      if (display !== 'granted') throw new Error('Notifications are not permitted on this device.');
      const { notifications } = await plugin.schedule(options);
      // The shell works with numeric ids and the app with strings: 100 leaves here as "100", and
      // `cancel` turns it back into 100. An id that is not numeric would become NaN there.
      return { ids: notifications.map(({ id }) => String(id)) };
    },
    cancel: ({ notifications }) =>
      plugin.cancel({ notifications: notifications.map(({ id }) => ({ id: Number(id) })) }),
  };
}

function pushNotifications(): NativePlugins['PushNotifications'] {
  const plugin = shellPlugin<
    Omit<NativePlugins['PushNotifications'], 'requestPermission'> & {
      requestPermissions: () => Promise<{ receive: string }>;
    }
  >('PushNotifications');

  return {
    addListener: (event, listener) => plugin.addListener(event, listener),
    register: () => plugin.register(),
    removeAllDeliveredNotifications: () => plugin.removeAllDeliveredNotifications(),
    async requestPermission() {
      const { receive } = await plugin.requestPermissions();
      // A refusal settles the matter. Only a grant needs the second look at the device's settings
      // below.
      if (receive !== 'granted') return { granted: false };
      // Before Android 13 this plugin ignores the device's settings.
      return localNotifications().checkPermission();
    },
  };
}

/**
 * Creates the plugins for the native shell. In the shell, some plugins have another name or other
 * method signatures than in `NativePlugins`.
 */
export const shellPlugins: { [Name in NativePluginName]: () => NativePlugins[Name] } = {
  // The plugin's type is inferred from the entry's return type, so the compiler does not check
  // that the shell's plugin really has these methods.
  App: () => shellPlugin('App'),
  Camera: () => shellPlugin('Camera'),
  Clipboard: () => shellPlugin('Clipboard'),
  Device: device,
  FileOpener: () => shellPlugin('FileOpener'),
  Filesystem: () => shellPlugin('Filesystem'),
  Geolocation: () => shellPlugin('Geolocation'),
  Keyboard: () => shellPlugin('Keyboard'),
  LocalNotifications: localNotifications,
  // The shell knows this plugin as "Dialog", and `Storage` below as "Preferences". Callers keep
  // using the app's names.
  Modals: () => shellPlugin('Dialog'),
  Network: () => shellPlugin('Network'),
  PushNotifications: pushNotifications,
  Share: () => shellPlugin('Share'),
  SplashScreen: () => shellPlugin('SplashScreen'),
  StatusBar: () => shellPlugin('StatusBar'),
  Storage: () => shellPlugin('Preferences'),
};
