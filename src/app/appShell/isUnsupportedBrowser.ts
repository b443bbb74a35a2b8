import { appLogger } from '@/vocabulary';

/** The first version with which the app works; no Internet Explorer has one. */
const firstVersions = [
  { browser: /MSIE |Trident\//, firstVersion: Number.POSITIVE_INFINITY },
  { browser: /Firefox\/(\d+)/, firstVersion: 49 },
  { browser: /Chrome\/(\d+)/, firstVersion: 52 },
  { browser: /^(?!.*Android).*Version\/(\d+).*Safari/, firstVersion: 10 },
];

export function isUnsupportedBrowser(): boolean {
  return !canStore() || isTooOld(navigator.userAgent);
}

function canStore(): boolean {
  try {
    localStorage.setItem('test', 'test');
    localStorage.removeItem('test');
    return true;
  } catch {
    appLogger.debug('User is using a browser that does not support local storage');
    return false;
  }
}

function isTooOld(userAgent: string): boolean {
  for (const { browser, firstVersion } of firstVersions) {
    const found = browser.exec(userAgent);
    if (found) return Number(found[1] ?? 0) < firstVersion;
  }
  return false;
}
