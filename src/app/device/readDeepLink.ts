/*
 * Sorts an address by its parsed protocol and host, not by searching its text, so a known domain
 * inside a query does not count.
 */
import { safeAppPath } from '@/core/safety';
import type { Environment } from '@/core/settings';

type LinkSettings = Pick<Environment, 'APP_ID' | 'BRANCHIO_DOMAIN' | 'KIVO_URL'>;

type DeepLink = { kind: 'app'; path: string } | { kind: 'web'; url: string };

const hostOf = (address: string) =>
  address
    .toLowerCase()
    .replace(/^https?:\/\//, '')
    .replace(/\/.*$/, '');

/**
 * Parses a URL with which the device opened the app. Returns undefined for a URL that the app does
 * not handle.
 */
export function readDeepLink(address: string, settings: LinkSettings): DeepLink | undefined {
  const { APP_ID, BRANCHIO_DOMAIN, KIVO_URL } = settings;
  let url: URL;
  try {
    url = new URL(address);
  } catch {
    return undefined;
  }

  if (APP_ID && url.protocol === `${APP_ID.toLowerCase()}:`) {
    return toAppPath(url.href.slice(url.protocol.length));
  }
  if (!/^https?:$/.test(url.protocol)) return undefined;
  if (BRANCHIO_DOMAIN && url.host === hostOf(BRANCHIO_DOMAIN)) {
    return toAppPath(url.pathname + url.search + url.hash);
  }
  return KIVO_URL && url.host === hostOf(KIVO_URL) ? { kind: 'web', url: url.href } : undefined;
}

function toAppPath(place: string): DeepLink | undefined {
  // Removing all leading slashes turns `//elsewhere.example/x` into the app path
  // `/elsewhere.example/x` instead of an address on another host.
  const path = place.replace(/^\/+/, '');
  return path ? { kind: 'app', path: safeAppPath(`/${path}`) } : undefined;
}
