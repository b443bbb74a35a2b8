import { runtimeConfig } from '@/core/settings';

/** A host is its name and, where the address has one, its port. */
export function isTrustedHost(address: string | undefined): boolean {
  if (!address) return false;
  const trustedHosts = runtimeConfig.settings.TRUSTED_HOSTS?.split(',') ?? [];
  try {
    return trustedHosts.some((host) => host.trim() === new URL(address).host);
  } catch {
    return false;
  }
}
