import { nativeBridge } from '../native';
import { stringifyQuery } from '../query';
import { runtimeConfig } from '../settings';

export function identityServiceUrl(): string {
  const { AUTH0_DOMAIN: domain = '' } = runtimeConfig.settings;
  return /^https?:\/\//.test(domain) ? domain : `https://${domain}`;
}

/**
 * Ends the session at the service. The native shell keeps that session in its in-app browser. A
 * plain URL, because a page that outlived a release can no longer load the service's client.
 */
export async function logOutAtIdentityService(returnTo?: string): Promise<void> {
  const query = stringifyQuery({ client_id: runtimeConfig.settings.AUTH0_CLIENT, returnTo });
  const url = `${identityServiceUrl()}/v2/logout?${query}`;
  if (nativeBridge.isNative) await nativeBridge.inAppBrowser.open({ url });
  else window.location.assign(url);
}
