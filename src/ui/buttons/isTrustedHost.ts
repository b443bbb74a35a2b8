import { listSetting } from '@/core/settings';

/** Whether `TRUSTED_HOSTS` lists the host of the URL. A port in the URL is part of the host. */
export function isTrustedHost(address: string | undefined): boolean {
  if (!address) return false;
  try {
    return listSetting('TRUSTED_HOSTS').includes(new URL(address).host);
  } catch {
    return false;
  }
}
