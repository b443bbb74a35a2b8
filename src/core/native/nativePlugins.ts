/**
 * Describes the plugins in the one shape that the app sees, whether a browser or the native shell
 * does the work. `NativePlugins` maps each plugin name to its methods, and `getPlugin` uses that
 * map to give callers the right type for the name they pass. Where the shell's own plugin differs,
 * `shellPlugins` converts to these signatures. `nativeEnums` supplies the string constants that
 * some of the options take.
 */
type ListenerHandle = { remove: () => Promise<void> };

/**
 * Ties each event name to its payload, so that a listener for `backButton` receives `{ canGoBack
 * }`. The handle arrives in a promise: a caller that cleans up early must still wait for it before
 * it can call `remove`.
 */
type Listening<Events> = {
  addListener<Name extends keyof Events>(
    event: Name,
    listener: (event: Events[Name]) => void,
  ): Promise<ListenerHandle>;
};

export type DeviceRecord = {
  /** The id under which the back end knows the device. */
  uuid: string;
  /** "ios", "android" or "web". */
  platform: string;
  /** Whether the app runs in a simulator. */
  isVirtual: boolean;
  /** Undefined in a browser. */
  appVersion?: string;
  model?: string;
};

export type DevicePosition = {
  coords: { latitude: number; longitude: number };
  timestamp: number;
};

export type LocalNotification = {
  /**
   * A number here, although `schedule` returns ids as strings and `cancel` expects strings.
   */
  id: number;
  title: string;
  body: string;
  /** With `at` the notification is shown once, with `on` every day at that time. */
  schedule?: { at: Date } | { on: { hour: number; minute: number } };
  extra?: Record<string, unknown>;
  sound?: string;
};

type PushNotification = { title?: string; body?: string; data?: { url?: string } };

/**
 * `directory` takes a value of `nativeEnums.FilesystemDirectory`, such as "CACHE".
 */
type FilePlace = { path: string; directory: string };

/** The types of the plugins, by the names that `nativeBridge.getPlugin` accepts. */
export type NativePlugins = {
  App: Listening<{
    appUrlOpen: { url: string };
    appStateChange: { isActive: boolean };
    backButton: { canGoBack: boolean };
  }> & { exitApp: () => Promise<void> };
  Camera: {
    getPhoto: (options: {
      allowEditing: boolean;
      /**
       * Takes a value of `nativeEnums.CameraResultType`. The result type below assumes "base64",
       * as it promises a `base64String`.
       */
      resultType: string;
      correctOrientation: boolean;
      quality: number;
      height: number;
    }) => Promise<{ format: string; base64String: string }>;
  };
  Clipboard: { write: (content: { url?: string; string?: string }) => Promise<void> };
  Device: { getInfo: () => Promise<DeviceRecord> };
  FileOpener: { open: (file: { filePath: string; contentType: string }) => Promise<void> };
  Filesystem: {
    getUri: (place: FilePlace) => Promise<{ uri: string }>;
    writeFile: (file: FilePlace & { data: string }) => Promise<{ uri: string }>;
  };
  Geolocation: { getCurrentPosition: () => Promise<DevicePosition> };
  Keyboard: Listening<{
    keyboardDidShow: { keyboardHeight: number };
    /**
     * This event has no payload, so its listener gets undefined.
     */
    keyboardDidHide: undefined;
  }> & {
    hide: () => Promise<void>;
    setAccessoryBarVisible: (options: { isVisible: boolean }) => Promise<void>;
  };
  LocalNotifications: Listening<{
    localNotificationActionPerformed: { notification: LocalNotification };
  }> & {
    /** Whether the device shows the app's notifications. Never asks the user. */
    checkPermission: () => Promise<{ granted: boolean }>;
    /**
     * Rejects in the native shell if the user does not permit notifications. The ids returned can
     * be passed to `cancel` as they are.
     */
    schedule: (options: { notifications: LocalNotification[] }) => Promise<{ ids: string[] }>;
    /**
     * Each id must be a number written as a string, such as "100", because the shell's version
     * converts it with `Number`.
     */
    cancel: (options: { notifications: { id: string }[] }) => Promise<void>;
    getPending: () => Promise<{ notifications: LocalNotification[] }>;
  };
  Modals: {
    alert: (options: { title: string; message: string; buttonTitle?: string }) => Promise<void>;
    confirm: (options: {
      title: string;
      message: string;
      okButtonTitle?: string;
      /**
       * Optional, like `okButtonTitle`: the buttons then have the titles that the implementation
       * gives them.
       */
      cancelButtonTitle?: string;
    }) => Promise<{ value: boolean }>;
  };
  Network: Listening<{ networkStatusChange: { connected: boolean } }> & {
    getStatus: () => Promise<{ connected: boolean }>;
  };
  PushNotifications: Listening<{
    pushNotificationReceived: PushNotification;
    pushNotificationActionPerformed: { notification: PushNotification };
  }> & {
    /**
     * The token is not in the result. It follows in a `registration` event, which `pushToken`
     * listens to.
     */
    register: () => Promise<void>;
    /**
     * May ask the user, unlike `checkPermission` of `LocalNotifications`.
     */
    requestPermission: () => Promise<{ granted: boolean }>;
    removeAllDeliveredNotifications: () => Promise<void>;
  };
  Share: {
    share: (content: {
      title?: string;
      text?: string;
      url?: string;
      dialogTitle?: string;
    }) => Promise<unknown>;
  };
  SplashScreen: { hide: () => Promise<void> };
  /**
   * `style` takes a value of `nativeEnums.StatusBarStyle`.
   */
  StatusBar: { setStyle: (options: { style: string }) => Promise<void> };
  Storage: {
    /**
     * Values are strings only, so callers must serialise anything else. A key without a value
     * gives null.
     */
    get: (options: { key: string }) => Promise<{ value: string | null }>;
    set: (options: { key: string; value: string }) => Promise<void>;
    remove: (options: { key: string }) => Promise<void>;
    clear: () => Promise<void>;
    keys: () => Promise<{ keys: string[] }>;
  };
};

/**
 * A name added to `NativePlugins` also needs an entry in `shellPlugins`, whose type demands every
 * name. `webPlugins` may lack it: in a browser its methods then reject.
 */
export type NativePluginName = keyof NativePlugins;

export const nativeEnums = {
  /** Named after the background of the status bar: `Dark` gives light text, `Light` dark text. */
  StatusBarStyle: { Dark: 'DARK', Light: 'LIGHT' },
  CameraResultType: { Base64: 'base64' },
  FilesystemDirectory: { Cache: 'CACHE' },
} as const;
