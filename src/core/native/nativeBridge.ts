import { Capacitor } from '@capacitor/core';
import { appLogger } from '@/vocabulary';
import { safeHref } from '../safety';
import { runtimeConfig } from '../settings';
import { type NativePluginName, type NativePlugins, nativeEnums } from './nativePlugins';
import { pushToken } from './pushToken';
import { shellPlugin } from './shellPlugin';
import { shellPlugins } from './shellPlugins';
import { webPlugins } from './webPlugins';

/** Stands in for a plugin that browsers lack: every method returns a rejected promise. */
const missingPlugin = (name: string) =>
  new Proxy(
    {},
    { get: () => () => Promise.reject(new Error(`"${name}" needs the native shell.`)) },
  );

/** Opens a URL outside the app: in the native shell's in-app browser, or else in a new tab. */
const browser = {
  async open(address: { url: string }): Promise<void> {
    const { APP_ID } = runtimeConfig.settings;
    // A URL with the app's own scheme leads from the in-app browser back to the app. `safeHref`
    // would refuse it.
    const isOwn = APP_ID && address.url.startsWith(`${APP_ID}:`);
    const url = isOwn ? address.url : safeHref(address.url);
    if (!url) throw new Error('This address cannot be opened.');
    if (nativeBridge.isNative) await shellPlugin<typeof browser>('Browser').open({ url });
    else window.open(url, '_blank', 'noopener');
  },
  /**
   * Closes the in-app browser, which on iOS stays open over the app after a deep link. Other
   * platforms may reject the call, which is ignored.
   */
  async close(): Promise<void> {
    await shellPlugin<typeof browser>('Browser')
      .close()
      .catch(() => undefined);
  },
};

export const nativeBridge = {
  get isNative(): boolean {
    return Capacitor.isNativePlatform();
  },
  /** "ios", "android" or "web". */
  get platform(): string {
    return Capacitor.getPlatform();
  },
  getPlugin<Name extends NativePluginName>(name: Name): NativePlugins[Name] {
    if (nativeBridge.isNative) return shellPlugins[name]();
    return webPlugins[name] ?? (missingPlugin(name) as NativePlugins[Name]);
  },
  getPluginEnum: <Name extends keyof typeof nativeEnums>(name: Name) => nativeEnums[name],
  browser,
  inAppBrowser: browser,
  pushToken,
  /**
   * Click handler for links to other sites. In the native shell it opens the in-app browser. In a
   * browser it leaves the navigation to the link itself.
   */
  openExternalLink<Event extends { preventDefault: () => void }>(
    event: Event,
    address: string,
    onClick?: (event: Event) => void,
  ): void {
    if (nativeBridge.isNative && /^https?:/i.test(address)) {
      event.preventDefault();
      browser
        .open({ url: address })
        .catch((error) => appLogger.warn(error, 'The link could not be opened'));
    }
    onClick?.(event);
  },
};
