import { nativeBridge } from '../native';
import { stringifyQuery } from '../query';
import { runtimeConfig } from '../settings';

export function identityServiceUrl(): string {
  const { AUTH0_DOMAIN: domain = '' } = runtimeConfig.settings;
  return /^https?:\/\//.test(domain) ? domain : `https://${domain}`;
}

/**
 * Opens the logout URL of the identity service. In the native shell this happens in the in-app
 * browser, which holds the session. The service's library is not used, because a page that is older
 * than the current release can no longer load it.
 */
export async function logOutAtIdentityService(returnTo?: string): Promise<void> {
  const query = stringifyQuery({ client_id: runtimeConfig.settings.AUTH0_CLIENT, returnTo });
  const url = `${identityServiceUrl()}/v2/logout?${query}`;
  if (nativeBridge.isNative) await nativeBridge.inAppBrowser.open({ url });
  else window.location.assign(url);
}
