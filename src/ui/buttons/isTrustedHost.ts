import { runtimeConfig } from '@/core/settings';

/** Whether `TRUSTED_HOSTS` lists the host of the URL. A port in the URL is part of the host. */
export function isTrustedHost(address: string | undefined): boolean {
  if (!address) return false;
  const trustedHosts = runtimeConfig.settings.TRUSTED_HOSTS?.split(',') ?? [];
  try {
    return trustedHosts.some((host) => host.trim() === new URL(address).host);
  } catch {
    return false;
  }
}
