import { nativeBridge } from '../native';
import { runtimeConfig } from '../settings';

/** Returns the app's start URL. In the native shell, it has the app's own URL scheme. */
export function getBaseUrl(): string {
  const { APP_ID, DEPLOY_PATH_PREFIX = '' } = runtimeConfig.settings;
  return nativeBridge.isNative ? `${APP_ID}:/` : window.location.origin + DEPLOY_PATH_PREFIX;
}

export function getLoginUrl(): string {
  return `${getBaseUrl()}/login`;
}
