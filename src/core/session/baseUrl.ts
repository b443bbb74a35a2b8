import { nativeBridge } from '../native';
import { runtimeConfig } from '../settings';

/** Where the app begins: in a browser its site, in the native shell its own scheme. */
export function getBaseUrl(): string {
  const { APP_ID, DEPLOY_PATH_PREFIX = '' } = runtimeConfig.settings;
  return nativeBridge.isNative ? `${APP_ID}:/` : window.location.origin + DEPLOY_PATH_PREFIX;
}

export function getLoginUrl(): string {
  return `${getBaseUrl()}/login`;
}
