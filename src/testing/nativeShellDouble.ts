export type ShellCall = { plugin: string; method: string; options: unknown };

export type ShellOptions = {
  platform?: 'ios' | 'android';
  /** Return values by "Plugin.method". They replace the double's default ones. */
  answers?: Record<string, unknown>;
  /** Error messages by "Plugin.method". Each of these methods throws its error. */
  failures?: Record<string, string>;
  /** Whether the device's settings let the app show notifications. */
  permission?: 'granted' | 'denied';
};

type NativeShellDouble = {
  /** The plugin methods that the app has called, oldest first. */
  calls: ShellCall[];
  /** Fires an event of a plugin: `raise('App', 'backButton', { canGoBack: true })`. */
  raise: (plugin: string, event: string, detail?: unknown) => void;
  /** May be changed, as in the device's settings. */
  permission: 'granted' | 'denied';
  /** The ids of the local notifications that the device has yet to show. */
  pendingIds: () => number[];
  /** Removes the double, so that the app runs as in a browser. */
  remove: () => void;
};

declare global {
  var nativeShell: NativeShellDouble | undefined;
}

/**
 * Installs a test double of the native shell under the same globals as the real one, so that the
 * app runs its own code unchanged. Call it before the app starts:
 * `page.addInitScript(playNativeShell, options)` in a journey, a plain call in a unit test. The
 * double is then available as `window.nativeShell`.
 */
export function playNativeShell({
  platform = 'android',
  answers = {},
  failures = {},
  permission = 'granted',
}: ShellOptions = {}): NativeShellDouble {
  // All helpers are inside, because `addInitScript` passes only this function's source to a page.
  const storagePrefix = 'nativeShell.';
  const storedKeys = () =>
    Object.keys(localStorage)
      .filter((key) => key.startsWith(storagePrefix))
      .map((key) => key.slice(storagePrefix.length));
  const notifications = new Map<number, { id: number }>();

  type Options = {
    key?: string;
    value?: string;
    notifications?: { id: number }[];
    eventName?: string;
  };
  const nothing = () => undefined;
  const plugins: Record<string, Record<string, (options: Options) => unknown>> = {
    App: { exitApp: nothing, getInfo: () => ({ version: '1.0.0' }) },
    Browser: { open: nothing, close: nothing },
    Camera: { getPhoto: () => ({ format: 'jpeg', base64String: '/9j/2Q==' }) },
    Clipboard: { write: nothing },
    Device: {
      getInfo: () => ({ platform, model: 'Double', isVirtual: false }),
      getId: () => ({ identifier: '6f1b7a52-1c7e-4a55-9a0e-0d3c5b1f2e60' }),
    },
    Dialog: { alert: nothing, confirm: () => ({ value: true }) },
    FileOpener: { open: nothing },
    Filesystem: {
      getUri: () => ({ uri: 'file:///cache/double' }),
      writeFile: () => ({ uri: 'file:///cache/double' }),
    },
    Geolocation: {
      getCurrentPosition: () => ({
        coords: { latitude: 49.2, longitude: -122.9 },
        timestamp: Date.now(),
      }),
    },
    Keyboard: { hide: nothing, setAccessoryBarVisible: nothing },
    LocalNotifications: {
      checkPermissions: () => ({ display: double.permission }),
      requestPermissions: () => ({ display: double.permission }),
      schedule(options) {
        for (const entry of options.notifications ?? []) notifications.set(entry.id, entry);
        return { notifications: options.notifications?.map(({ id }) => ({ id })) };
      },
      cancel(options) {
        for (const { id } of options.notifications ?? []) notifications.delete(id);
      },
      getPending: () => ({ notifications: [...notifications.values()] }),
    },
    Network: { getStatus: () => ({ connected: true }) },
    Preferences: {
      get: ({ key }) => ({ value: localStorage.getItem(storagePrefix + key) }),
      set: ({ key, value = '' }) => localStorage.setItem(storagePrefix + key, value),
      remove: ({ key }) => localStorage.removeItem(storagePrefix + key),
      clear() {
        for (const key of storedKeys()) localStorage.removeItem(storagePrefix + key);
      },
      keys: () => ({ keys: storedKeys() }),
    },
    PushNotifications: {
      requestPermissions: () => ({ receive: double.permission }),
      register: () =>
        setTimeout(() => raise('PushNotifications', 'registration', { value: 'push-token' })),
      unregister: nothing,
      removeAllDeliveredNotifications: nothing,
    },
    Share: { share: () => ({ activityType: 'double' }) },
    SplashScreen: { hide: nothing },
    StatusBar: { setStyle: nothing },
  };

  const calls: ShellCall[] = [];
  const listeners = new Map<string, { event: string; tell: (detail: unknown) => void }>();
  // The shell keeps an event until the app listens to it.
  const unheard = new Map<string, unknown[]>();
  const raise = (plugin: string, name: string, detail?: unknown) => {
    const event = `${plugin}.${name}`;
    const listening = [...listeners.values()].filter((listener) => listener.event === event);
    if (listening.length === 0) unheard.set(event, [...(unheard.get(event) ?? []), detail]);
    for (const { tell } of listening) tell(detail);
  };

  const bridge = {
    PluginHeaders: Object.entries(plugins).map(([name, methods]) => ({
      name,
      methods: [
        ...Object.keys(methods).map((method) => ({ name: method, rtype: 'promise' })),
        { name: 'addListener', rtype: 'callback' },
        { name: 'removeListener', rtype: 'promise' },
      ],
    })),
    async nativePromise(plugin: string, method: string, options: Options = {}) {
      if (method === 'removeListener') {
        listeners.delete((options as { callbackId: string }).callbackId);
        return undefined;
      }
      const name = `${plugin}.${method}`;
      calls.push({ plugin, method, options });
      if (name in failures) throw new Error(failures[name]);
      const answer = plugins[plugin]?.[method]?.(options);
      return name in answers ? answers[name] : answer;
    },
    nativeCallback(
      plugin: string,
      _method: string,
      { eventName }: Options,
      tell: (detail: unknown) => void,
    ) {
      const callbackId = crypto.randomUUID();
      const event = `${plugin}.${eventName}`;
      listeners.set(callbackId, { event, tell });
      for (const detail of unheard.get(event) ?? []) queueMicrotask(() => tell(detail));
      unheard.delete(event);
      return Promise.resolve(callbackId);
    },
  };

  const page = globalThis as unknown as Record<string, unknown>;
  const marks = {
    androidBridge: platform === 'android' ? {} : undefined,
    webkit: platform === 'ios' ? { messageHandlers: { bridge: {} } } : undefined,
  };
  page.Capacitor = Object.assign(page.Capacitor ?? {}, bridge);
  Object.assign(page, marks);

  const double: NativeShellDouble = {
    calls,
    raise,
    permission,
    pendingIds: () => [...notifications.keys()],
    remove() {
      Object.assign(page, { androidBridge: undefined, webkit: undefined, nativeShell: undefined });
    },
  };
  page.nativeShell = double;
  return double;
}
